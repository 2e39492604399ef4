import { useOnboardingNextSteps } from '@/app/sign-in/contact-verification/useOnboardingNextSteps';
import { Block } from '@/app/ui/layout/Block';
import { strings } from '@/app/vocabulary';
import { SectionTitle } from '../page/SectionTitle';
import { listedSteps } from './checklist';
import { NextStepsItem } from './NextStepsItem';

/** What a new investor has still to do. It goes away once nothing is left. */
export function NextSteps() {
  const { onboardingNextSteps } = useOnboardingNextSteps();

  const steps = onboardingNextSteps ? listedSteps(onboardingNextSteps) : [];
  if (steps.length === 0) return null;

  return (
    <Block mb2>
      <SectionTitle>{strings.DASHBOARD.NEXT_STEPS.SECTION_HEADER}</SectionTitle>
      {steps.map((step, index) => (
        <NextStepsItem
          key={step.itemType}
          {...step}
          isShowTrailingLine={index === steps.length - 1}
        />
      ))}
    </Block>
  );
}
