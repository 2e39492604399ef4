/*
 * Holds the titles and texts that both portfolio screens pass to the tooltip modal, so that their
 * amounts and loan count are explained in the same words.
 */
import { strings } from '@/app/vocabulary';

const copy = strings.PORTFOLIO_SCREEN;

export const PORTFOLIO_EXPLANATION = {
  items: [
    {
      title: copy.AVAILABLE_TO_INVEST_TOOLTIP_LABEL,
      description: copy.AVAILABLE_TO_INVEST_TOOLTIP,
    },
    { title: copy.MONEY_AT_WORK_TOOLTIP_LABEL, description: copy.MONEY_AT_WORK_TOOLTIP },
    { title: copy.ACCOUNT_VALUE_TOOLTIP_LABEL, description: copy.ACCOUNT_VALUE_TOOLTIP },
    { title: copy.LOANS_PURCHASED_TOOLTIP_LABEL, description: copy.LOANS_PURCHASED_TOOLTIP },
  ],
  showFooter: true,
};
