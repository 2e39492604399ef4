import { StyleSheet } from 'react-native';
import { AnimationPlayer } from '@/app/ui/animations/AnimationPlayer';
import ConfettiAnimation from './ConfettiAnimation.lottie.json';
import { useOverlayStore } from './OverlayLayerProvider';

/** One burst over the whole window. It removes itself from the overlay when it has fallen. */
export function Confetti() {
  const { endConfetti } = useOverlayStore();

  return (
    <AnimationPlayer
      testID="confetti"
      source={ConfettiAnimation}
      resizeMode="cover"
      onFinish={endConfetti}
      style={StyleSheet.absoluteFill}
    />
  );
}
