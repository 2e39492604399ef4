import type { ComponentProps } from 'react';
import type { TransferInvestPromo } from '@/app/api/records';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { PromoBanner } from '@/app/ui/banners/PromoBanner';
import { wholeDollars } from '@/app/ui/format/wholeDollars';
import { CustomText } from '@/app/ui/text/CustomText';
import { openWebAddress } from '@/app/ui/text/openWebAddress';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import {
  AnalyticsEvent,
  formatString,
  Navigation,
  PromoBannerIcon,
  strings,
} from '@/app/vocabulary';
import { promoEndText, promoExplanation } from './promoTexts';

const { DASHBOARD, TOOLTIP } = strings;

type TransferInvestPromoBannerProps = Omit<
  ComponentProps<typeof PromoBanner>,
  'message' | 'linkMessage' | 'onLinkPress' | 'icon' | 'innerShadow' | 'dismissible'
>;

/** Advertises the selected account's promotion. The screen decides when it shows. */
export function TransferInvestPromoBanner({
  onMessagePress,
  ...bannerProps
}: TransferInvestPromoBannerProps) {
  const navigation = useAppNavigation();
  const { sendEvent } = useAnalytics();
  const { transferInvestPromo: promo } = useAccounts();
  const termsUrl = promo?.termsAndConditionsUrl ?? '';

  function explain() {
    onMessagePress?.();
    void sendEvent(AnalyticsEvent.PromoBannerTapped);
    const item = {
      title: TOOLTIP.TRANSFER_AND_INVEST_TITLE,
      description: promoExplanation(promo),
      link: termsUrl,
      linkText: `${DASHBOARD.TERMS_AND_CONDITIONS} apply`,
    };
    navigation.navigate(Navigation.TooltipModal, { items: [item] });
  }

  function openTerms() {
    openWebAddress(termsUrl).catch((failure: unknown) => {
      console.log('Could not open the terms of the promotion', failure);
    });
  }

  return (
    <PromoBanner
      {...bannerProps}
      dismissible
      innerShadow
      icon={PromoBannerIcon.TRANSFER_AND_INVEST}
      message={promo && <Offer promo={promo} />}
      linkMessage={
        <CustomText noContainer xsmall light>
          {formatString(
            DASHBOARD.TRANSFER_INVEST_PROMO2,
            promoEndText(promo),
            <CustomText noContainer xsmall underline>
              {DASHBOARD.TERMS_AND_CONDITIONS}
            </CustomText>,
          )}
        </CustomText>
      }
      onMessagePress={explain}
      onLinkPress={openTerms}
    />
  );
}

function Offer({ promo }: { promo: TransferInvestPromo }) {
  const { colors } = useTheme();

  return (
    <CustomText noContainer bold light defaultLineHeight>
      {formatString(
        DASHBOARD.TRANSFER_INVEST_PROMO,
        <WholeDollars cents={promo.rewardAmountCents} color={colors.accent3} />,
        <WholeDollars cents={promo.thresholdCents} color={colors.bodyText} />,
        DASHBOARD.TRANSFERRED_AND_INVESTED,
      )}
    </CustomText>
  );
}

function WholeDollars({ cents, color }: { cents: number | null; color: string }) {
  return (
    <CustomText noContainer bold defaultLineHeight color={color}>
      {wholeDollars(cents ?? 0)}
    </CustomText>
  );
}
