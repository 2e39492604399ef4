import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import type { RingProps } from './pie-chart/Ring';

const Ring = lazyComponent(() => import('./pie-chart/Ring').then((m) => m.Ring));

/** Shares of a whole as a ring, clockwise in the order given. */
export function PieChart({
  size,
  data,
  orientDirection,
  arcWidth,
  showSeparators,
  whiteOutline,
  ...blockProps
}: RingProps & BlockProps) {
  return (
    <Block boneStyle={{ ...size, minWidth: 0, borderRadius: size.height / 2 }} {...blockProps}>
      <Block aria-hidden style={size}>
        <Ring {...{ size, data, orientDirection, arcWidth, showSeparators, whiteOutline }} />
      </Block>
    </Block>
  );
}
