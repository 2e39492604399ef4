import type { ReactNode, Ref } from 'react';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useOfferSignOut } from '@/app/frame/support/useOfferSignOut';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout, type ScreenLayoutHandle } from '@/app/ui/layout/ScreenLayout';
import { navigationTitle, strings, type Navigation } from '@/app/vocabulary';

interface InformationStepProps {
  screen: Navigation;
  submitTitle: string;
  onSubmit: () => unknown;
  /** The step cannot be left meanwhile, since a way back would lead to a second submission. */
  submitting?: boolean;
  /** Runs before going back. */
  onBack?: () => void;
  offersSupport?: boolean;
  toolbarArrows?: ReactNode;
  children: ReactNode;
  ref?: Ref<ScreenLayoutHandle>;
}

/** The frame of the personal, address and business forms. */
export function InformationStep({
  screen,
  submitTitle,
  onSubmit,
  submitting,
  onBack,
  offersSupport,
  ...layoutProps
}: InformationStepProps) {
  const navigation = useAppNavigation();
  const offerSignOut = useOfferSignOut();
  // After the log-in, and once details have been sent back, nothing lies behind the first form.
  const goBack = () => (navigation.canGoBack() ? navigation.goBack() : offerSignOut());
  const action = { title: submitTitle, loading: submitting, onPress: onSubmit };

  return (
    <ScreenLayout
      {...layoutProps}
      headerLeftComponent={
        <BackButton navigation={{ goBack }} onPress={onBack} doNotGoBack={submitting} />
      }
      headerNavigationTitle={navigationTitle(screen)}
      contentStyle={{ gap: 8 }}
      loading={submitting}
      toolbarButton={<ToolbarButton {...action} />}
      pinnedBottomComponent={
        <>
          <AppButton py1 testID="kycSubmitButton" {...action} />
          {offersSupport && <SupportFooter>{strings.VERIFY_ACCOUNT.CONTACT_SUPPORT}</SupportFooter>}
        </>
      }
    />
  );
}
