import Svg, { Path } from 'react-native-svg';
import { Block, type BlockProps } from '@/app/ui/layout/Block';

export const BUBBLE_COLOR = '#0084FF';

const SIZE = { width: 15, height: 12 };

export function ChatBubbleTail({
  color = BUBBLE_COLOR,
  style,
  ...props
}: BlockProps & { color?: string }) {
  return (
    <Block aria-hidden style={[SIZE, style]} {...props}>
      <Svg width="100%" height="100%" viewBox="0 0 15 12" preserveAspectRatio="none">
        <Path d="M15 0v12H6C6 8 4 4 0 2c3 1 7 1 10-2Z" fill={color} />
      </Svg>
    </Block>
  );
}
