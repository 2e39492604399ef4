import type { OnboardingNextSteps } from '@/app/api/records';
import { OnboardingNextStepsState, strings } from '@/app/vocabulary';

const { Complete, InProgress, NotStarted } = OnboardingNextStepsState;
const copy = strings.DASHBOARD.NEXT_STEPS;

const STEP_TYPES = [
  'emailVerified',
  'smsVerified',
  'countryZipProvided',
  'addedFunds',
  'madeInvestment',
] as const;

export interface Step {
  itemType: (typeof STEP_TYPES)[number];
  progressState: OnboardingNextStepsState;
}

/** The steps to show: none once all are done. Investing is listed only as an achievement. */
export function listedSteps(record: OnboardingNextSteps): Step[] {
  const steps = STEP_TYPES.map((itemType) => ({
    itemType,
    progressState: [Complete, InProgress].find((state) => state === record[itemType]) ?? NotStarted,
  })).filter((step) => step.itemType !== 'madeInvestment' || step.progressState === Complete);

  return steps.every((step) => step.progressState === Complete) ? [] : steps;
}

const ADD_FUNDS_COPY = {
  [NotStarted]: {
    header: copy.TRANSFER_FUNDS_TITLE_NOT_STARTED,
    description: copy.TRANSFER_FUNDS_DESCRIPTION_NOT_STARTED,
  },
  [InProgress]: { header: copy.TRANSFER_FUNDS_TITLE_INITIATED, description: '' },
  [Complete]: { header: copy.TRANSFER_FUNDS_TITLE_COMPLETE, description: '' },
};

export function nextStepsItemCopy({ itemType, progressState }: Step) {
  const untilDone = (description: string) => (progressState === Complete ? '' : description);

  return {
    emailVerified: {
      header: copy.VERIFY_EMAIL_TITLE,
      description: untilDone(copy.VERIFY_VIA_CODE),
    },
    smsVerified: { header: copy.VERIFY_PHONE_TITLE, description: untilDone(copy.VERIFY_VIA_CODE) },
    countryZipProvided: {
      header: copy.VERIFY_ADDRESS_TITLE,
      description: untilDone(copy.VERIFY_ADDRESS_DESCRIPTION),
    },
    addedFunds: ADD_FUNDS_COPY[progressState],
    madeInvestment: { header: copy.INVEST_TITLE, description: copy.INVEST_DESCRIPTION },
  }[itemType];
}
