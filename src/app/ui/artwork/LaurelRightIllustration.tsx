/*
 * Mirrors the shared branch: x becomes 73 − x, so it stays on the canvas.
 */
import { Drawing, type PictureProps } from './Drawing';
import { LaurelBranch } from './LaurelBranch';

export function LaurelRightIllustration(props: PictureProps) {
  return (
    <Drawing canvas={[73, 92]} {...props}>
      <LaurelBranch transform="translate(73 0) scale(-1 1)" />
    </Drawing>
  );
}
