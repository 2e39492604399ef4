import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { offerAmounts } from '@/app/frame/referrals/offerAmounts';
import { useCurrentReferralCampaign } from '@/app/frame/referrals/useCurrentReferralCampaign';
import referImage from '@/app/images/Png/father_children_blue_circle.png';
import recurringImage from '@/app/images/Png/graph_with_circle.png';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AffiliateEventName, formatString, Navigation, strings } from '@/app/vocabulary';
import { SectionTitle } from '../page/SectionTitle';
import { StaticDiscoverCard } from './StaticDiscoverCard';

const copy = strings.STATIC_DISCOVER_CARDS;
const IMAGE_TOP = -28;

/** Two invitations side by side, which share `width`. */
export function DiscoverCards({ width }: { width: number }) {
  const { sizes } = useTheme();
  const navigation = useAppNavigation();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const { campaign } = useCurrentReferralCampaign();
  const { reward, threshold } = offerAmounts(campaign);
  const cardWidth = width / 2 - sizes.base;

  return (
    <>
      <SectionTitle>{strings.DASHBOARD.CAROUSEL_LABEL}</SectionTitle>
      <Block row justifyBetween mt1>
        <StaticDiscoverCard
          invert
          cardWidth={cardWidth}
          cardImageSource={referImage}
          cardImagePositionTop={IMAGE_TOP}
          cardTitle={copy.REFER_CARD_TITLE}
          cardBody={formatString(copy.REFER_CARD_BODY, reward, threshold)}
          onPress={() => {
            void sendAffiliateEvent(AffiliateEventName.ReferAndEarnPromoPressed);
            navigation.navigate(Navigation.ReferAFriend);
          }}
        />
        <StaticDiscoverCard
          cardWidth={cardWidth}
          cardImageSource={recurringImage}
          cardImagePositionTop={IMAGE_TOP}
          cardTitle={copy.RECURRING_INVESTMENTS_TITLE}
          cardBody={formatString(copy.RECURRING_INVESTMENTS_BODY, 'investments')}
          onPress={() => {
            void sendAffiliateEvent(AffiliateEventName.RecurringInvestmentPromoPressed);
            navigation.navigate(Navigation.InvestmentFlow);
          }}
        />
      </Block>
    </>
  );
}
