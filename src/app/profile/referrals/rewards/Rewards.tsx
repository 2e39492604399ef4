import { useReferralSummary } from '@/app/frame/referrals/useReferralSummary';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { useInvitation } from '../useInvitation';
import { createSortedRewardArray } from './createSortedRewardArray';
import { RewardsList } from './RewardsList';
import { RewardsSummary } from './RewardsSummary';

const { REFER_A_FRIEND, REFERRAL_REWARDS } = strings;

export function Rewards() {
  const { referralSummary: summary, loading } = useReferralSummary();
  const { loading: isPreparing, invite, remind } = useInvitation();
  const history = createSortedRewardArray(summary?.pendingReferrals, summary?.redeemedRewards);
  const failed = !summary && !loading;

  return (
    <ScreenLayout
      testID="rewardsScreen"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.Rewards)}
    >
      <RewardsSummary summary={summary} />
      <CustomText unmask role="heading" large divider mt4 pb1>
        {REFERRAL_REWARDS.YOUR_HISTORY}
      </CustomText>
      {!summary && loading && <Spinner />}
      {history.length === 0 && (summary || failed) && (
        <Block mt5>
          <CustomText unmask xlarge bold textCenter mb2>
            {failed ? REFER_A_FRIEND.LOADING_ERROR : REFERRAL_REWARDS.NO_REWARDS}
          </CustomText>
          <CustomText unmask bold textCenter>
            {REFERRAL_REWARDS.INVITE_FRIENDS}
          </CustomText>
          <AppButton title={REFERRAL_REWARDS.SEND_INVITE} loading={isPreparing} onPress={invite} />
        </Block>
      )}
      {history.map((entry, position) => (
        <RewardsList key={position} entry={entry} onRemind={remind} />
      ))}
    </ScreenLayout>
  );
}
