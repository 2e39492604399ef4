import { useUnsavedChangesGuard } from '@/app/frame/navigation/useUnsavedChangesGuard';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { AutoInvestToggle } from './AutoInvestToggle';
import { CashTarget } from './CashTarget';
import { CorbelTermsSection } from './CorbelTermsSection';
import { useAutoInvestorSettings } from './useAutoInvestorSettings';

export function AQ3Settings() {
  const settings = useAutoInvestorSettings();
  useUnsavedChangesGuard(settings.hasUnsavedChanges);

  return (
    <ScreenLayout
      fullBleed
      topPadding={0}
      loading={settings.isBusy}
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.AQ3Settings)}
      toolbarButton={
        <ToolbarButton title={strings.AQ3_SETTINGS.BUTTON} onPress={settings.saveCashTarget} />
      }
    >
      {settings.loadError ? (
        <LoadFailure message={settings.loadError} onRetry={settings.reload} />
      ) : (
        <>
          <AutoInvestToggle settings={settings} />
          <CashTarget settings={settings} />
        </>
      )}
      <CorbelTermsSection />
    </ScreenLayout>
  );
}
