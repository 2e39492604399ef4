import { TabBarClearance } from '@/app/frame/navigation/TabBarClearance';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { PendingIllustration } from '@/app/ui/artwork/PendingIllustration';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { HEADERLESS_TOP_PADDING, ResultHeading } from '@/app/ui/layout/ResultHeading';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';
import { useMoveOnOnceCreated } from './useMoveOnOnceCreated';

/** Stands in for the money screens while the payment customer is being verified. */
export function PendingCustomerCreation() {
  const { showGoBack = true } = useRouteParams(Navigation.PendingCustomerCreation);
  const navigation = useAppNavigation();
  useMoveOnOnceCreated();

  return (
    <ScreenLayout
      headerLeftComponent={showGoBack ? <BackButton /> : undefined}
      topPadding={showGoBack ? undefined : HEADERLESS_TOP_PADDING}
      pinnedBottomComponent={
        <Block>
          <AppButton
            py1
            title={strings.BUTTON.GO_TO_DASHBOARD}
            onPress={() => navigation.navigate(Navigation.TabDashboardStack)}
          />
          <SupportFooter />
          <TabBarClearance />
        </Block>
      }
    >
      <ResultHeading picture={PendingIllustration} title={strings.RESULTS.PENDING_TITLE} />
      <CustomText unmask textCenter>
        {strings.PENDING_CUSTOMER_CREATION.PENDING_MESSAGE}
      </CustomText>
    </ScreenLayout>
  );
}
