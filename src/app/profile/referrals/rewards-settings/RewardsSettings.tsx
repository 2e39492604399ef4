import { useEffect, useEffectEvent, useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useDelayedMove } from '@/app/frame/navigation/useDelayedMove';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, SnackbarType, strings } from '@/app/vocabulary';
import { Selection } from '../../tax/Selection';
import { usePrimaryAccount } from './usePrimaryAccount';

const { REWARDS_SETTINGS } = strings;

export function RewardsSettings() {
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { autoInvestorAccount, investorAccounts } = useAccounts();
  const { submit, succeeded } = useSubmitGuard();
  const primary = usePrimaryAccount();
  const [pickedId, setPickedId] = useState<string>();

  useDelayedMove(succeeded, navigation.goBack);

  const showLoadFailure = useEffectEvent(() => enqueueSnackbar());
  useEffect(() => {
    if (primary.primaryAccountError) showLoadFailure();
  }, [primary.primaryAccountError]);

  const options = [...(autoInvestorAccount ? [autoInvestorAccount] : []), ...investorAccounts];
  const chosenId = pickedId ?? primary.primaryAccountSecureId;

  const save = () =>
    submit(() => primary.setPrimaryAccount({ accountSecureId: chosenId }), {
      onSuccess() {
        enqueueSnackbar({ type: SnackbarType.Success, body: REWARDS_SETTINGS.SUCCESS_MESSAGE });
      },
      onFailure: ({ handled }) => handled || enqueueSnackbar(),
    });

  return (
    <ScreenLayout
      loading={primary.primaryAccountLoading || primary.setPrimaryAccountLoading}
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.RewardsSettings)}
      pinnedBottomComponent={<AppButton py1 title={REWARDS_SETTINGS.BUTTON} onPress={save} />}
    >
      <CustomText unmask role="heading" bold large mt2>
        {REWARDS_SETTINGS.TITLE}
      </CustomText>
      <CustomText unmask italic defaultLineHeight mt1 mb2>
        {REWARDS_SETTINGS.DETAIL}
      </CustomText>
      <Block role="radiogroup" aria-label={REWARDS_SETTINGS.TITLE}>
        {options.map(({ id, nickname }) => (
          <Selection
            key={id}
            label={nickname}
            isSelected={id === chosenId}
            onPress={() => setPickedId(id)}
          />
        ))}
      </Block>
    </ScreenLayout>
  );
}
