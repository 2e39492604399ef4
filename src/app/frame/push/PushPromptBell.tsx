import { AnimationPlayer } from '@/app/ui/animations/AnimationPlayer';
import { pushPromptAnimation } from './pushPromptAnimation';

/** Rings once, as soon as it is shown. */
export function PushPromptBell({ size }: { size: number }) {
  return <AnimationPlayer source={pushPromptAnimation} style={{ width: size, height: size }} />;
}
