import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useUnsavedChangesGuard } from '@/app/frame/navigation/useUnsavedChangesGuard';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { IncompleteFormHint } from '../../IncompleteFormHint';
import { FilingFields } from './FilingFields';
import { IdentityFields } from './IdentityFields';
import { useTaxFields } from './useTaxFields';
import { useTaxPayerForm } from './useTaxPayerForm';

const { SETTINGS, TAX_CENTER } = strings;

export function TaxInformation() {
  const { sizes } = useTheme();
  const form = useTaxPayerForm();
  const { saving, loading, loadError, reload, hasUnsavedChanges, hasErrors, submit } = form;
  const { textField, stateField, toolbarArrows } = useTaxFields(form);

  // Whoever came back during a save could create a second tax payer.
  useStayOnScreen(saving);
  useUnsavedChangesGuard(hasUnsavedChanges && !saving, {
    title: TAX_CENTER.MODAL_TITLE,
    message: TAX_CENTER.MODAL_BODY,
    buttonText: TAX_CENTER.LEAVE,
  });

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.TaxInformation)}
      loading={loading}
      lockBottomButton
      toolbarArrows={toolbarArrows}
      toolbarButton={
        <ToolbarButton testID="saveToolbarButton" title={SETTINGS.SAVE} onPress={submit} />
      }
      pinnedBottomComponent={
        hasUnsavedChanges && (
          <>
            <AppButton
              py1
              testID="saveButton"
              title={SETTINGS.SAVE}
              loading={loading}
              onPress={submit}
            />
            {hasErrors && <IncompleteFormHint />}
          </>
        )
      }
    >
      <LoadFailure inset message={loadError} onRetry={reload} />
      <CustomText unmask role="heading" bold style={{ fontSize: sizes.headerText }}>
        Personal Tax Information
      </CustomText>
      <IdentityFields textField={textField} stateField={stateField} />
      <FilingFields form={form} textField={textField} />
    </ScreenLayout>
  );
}
