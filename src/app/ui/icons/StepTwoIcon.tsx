import { StepIcon, type StepIconProps } from './StepIcon';

export function StepTwoIcon(props: StepIconProps) {
  return <StepIcon aria-label="Step 2" digit="M9 9.8a3 3 0 1 1 5.2 2.2L9 17h6.2" {...props} />;
}
