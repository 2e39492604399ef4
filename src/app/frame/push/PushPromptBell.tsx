import { useWindowDimensions } from 'react-native';
import { AnimationPlayer } from '@/app/ui/animations/AnimationPlayer';
import { pushPromptAnimation } from './pushPromptAnimation';

const SHORT_SCREEN_HEIGHT = 640;

/** Rings once, as soon as it is shown. Without a `size`, it leaves a short screen room for text. */
export function PushPromptBell({ size }: { size?: number }) {
  const { height } = useWindowDimensions();
  const side = size ?? (height < SHORT_SCREEN_HEIGHT ? 120 : 200);

  return <AnimationPlayer source={pushPromptAnimation} style={{ width: side, height: side }} />;
}
