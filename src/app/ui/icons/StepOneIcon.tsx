import { StepIcon, type StepIconProps } from './StepIcon';

export function StepOneIcon(props: StepIconProps) {
  return <StepIcon aria-label="Step 1" digit="m9.5 9 3.2-2v10" {...props} />;
}
