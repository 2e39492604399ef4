import { useUnsavedChangesGuard } from '@/app/frame/navigation/useUnsavedChangesGuard';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { Card } from '@/app/ui/cards/Card';
import { states } from '@/app/ui/format/states';
import { FormDropdown } from '@/app/ui/forms/FormDropdown';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { useFieldOrder } from '@/app/ui/forms/useFieldOrder';
import { BackButton } from '@/app/ui/header/BackButton';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { Selection } from '../Selection';
import { TaxNumberField } from './TaxNumberField';
import { EIN, SSN } from './taxNumbers';
import { FilingType, type TaxInformationField } from './taxPayerValues';
import { useTaxPayerForm } from './useTaxPayerForm';

const { SETTINGS, TAX_CENTER } = strings;

const IDENTITY_FIELDS = [
  'firstName',
  'lastName',
  'address1',
  'address2',
  'city',
  'state',
  'zipCode',
] as const;
const INDIVIDUAL_FIELDS = [...IDENTITY_FIELDS, 'socialSecurityNumber'] as const;
const BUSINESS_FIELDS = [...IDENTITY_FIELDS, 'businessName', 'ein'] as const;

export function TaxInformation() {
  const { colors } = useTheme();
  const styles = useStyles();
  const form = useTaxPayerForm();
  const { control, payer, loading } = form;
  const isBusiness = form.filingType === FilingType.Business;
  const { inOrder, toolbarArrows } = useFieldOrder<TaxInformationField>(
    isBusiness ? BUSINESS_FIELDS : INDIVIDUAL_FIELDS,
    form.setFocus,
  );

  useUnsavedChangesGuard(form.hasUnsavedChanges, {
    title: TAX_CENTER.MODAL_TITLE,
    message: TAX_CENTER.MODAL_BODY,
    buttonText: TAX_CENTER.LEAVE,
  });

  const field = (name: TaxInformationField) =>
    ({
      ...inOrder(name),
      control,
      autoCapitalize: 'words',
      backgroundColor: colors.background,
    }) as const;

  return (
    <ScreenLayout
      loading={loading}
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.TaxInformation)}
      lockBottomButton
      toolbarArrows={toolbarArrows}
      toolbarButton={
        <ToolbarButton testID="saveToolbarButton" title={SETTINGS.SAVE} onPress={form.submit} />
      }
      pinnedBottomComponent={
        form.hasUnsavedChanges && (
          <>
            <AppButton
              py1
              testID="saveButton"
              title={SETTINGS.SAVE}
              loading={loading}
              onPress={form.submit}
            />
            {form.hasErrors && (
              <TextInputHint isError style={styles.hint}>
                all required fields must be completed
              </TextInputHint>
            )}
          </>
        )
      }
    >
      <CustomText unmask role="heading" bold style={styles.heading}>
        Personal Tax Information
      </CustomText>
      <Card mt2 pb1>
        <FormTextInput {...field('firstName')} label={TAX_CENTER.FIRST_NAME} />
        <FormTextInput {...field('lastName')} label={TAX_CENTER.LAST_NAME} />
        <FormTextInput {...field('address1')} label={TAX_CENTER.ADDRESS} />
        <FormTextInput
          {...field('address2')}
          label={TAX_CENTER.ADDRESS_2}
          labelDecorator="(Optional)"
        />
        <FormTextInput {...field('city')} label={TAX_CENTER.CITY} />
        <Block row>
          <Block flex mr2>
            <FormDropdown
              control={control}
              name="state"
              label="State"
              placeholder="Select"
              items={states}
              searchable
              autoScroll
              containerStyle={styles.dropdown}
              onOpen={inOrder('state').onFocus}
              onSelectItem={() => form.setFocus('zipCode')}
            />
          </Block>
          <Block flex>
            <FormTextInput
              {...field('zipCode')}
              label={TAX_CENTER.ZIP_CODE}
              keyboardType="number-pad"
            />
          </Block>
        </Block>
      </Card>

      <Block mt3 role="radiogroup" aria-label={TAX_CENTER.FILING_TYPE}>
        <CustomText unmask>{TAX_CENTER.FILING_TYPE}</CustomText>
        {Object.values(FilingType).map((type) => (
          <Selection
            key={type}
            unmask
            label={type}
            isSelected={type === form.filingType}
            onPress={() => form.setValue('filingType', type, { shouldDirty: true })}
          />
        ))}
      </Block>

      {isBusiness ? (
        <Card key={FilingType.Business} mt2 pb1>
          <FormTextInput {...field('businessName')} label={TAX_CENTER.BUSINESS_NAME} />
          <TaxNumberField
            {...field('ein')}
            label={TAX_CENTER.EIN}
            kind={EIN}
            stored={payer?.obfuscatedEin}
          />
        </Card>
      ) : (
        <Card key={FilingType.Individual} mt2 pb1>
          <TaxNumberField
            {...field('socialSecurityNumber')}
            testID="socialInput"
            label={TAX_CENTER.SOCIAL_SECURITY_NUMBER}
            kind={SSN}
            stored={payer?.obfuscatedSsn}
          />
        </Card>
      )}
    </ScreenLayout>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  heading: { fontSize: sizes.headerText },
  dropdown: { backgroundColor: colors.background },
  hint: { textAlign: 'center' },
}));
