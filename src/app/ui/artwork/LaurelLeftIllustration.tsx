/*
 * Shows the shared branch unmoved, on a canvas of its exact size.
 */
import { Drawing, type PictureProps } from './Drawing';
import { LaurelBranch } from './LaurelBranch';

export function LaurelLeftIllustration(props: PictureProps) {
  return (
    <Drawing canvas={[73, 92]} {...props}>
      <LaurelBranch />
    </Drawing>
  );
}
