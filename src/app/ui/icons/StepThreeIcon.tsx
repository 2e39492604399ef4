import { StepIcon, type StepIconProps } from './StepIcon';

export function StepThreeIcon(props: StepIconProps) {
  return (
    <StepIcon aria-label="Step 3" digit="M9.2 7h5.6l-3.3 3.8a3.2 3.2 0 1 1-2.6 4.6" {...props} />
  );
}
