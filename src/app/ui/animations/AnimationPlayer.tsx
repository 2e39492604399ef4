import type { AnimationObject } from 'lottie-react-native';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';

const Player = lazyComponent(() => import('./LottieView').then((m) => m.LottieView));

const FILL = { width: '100%', height: '100%' } as const;

interface AnimationPlayerProps {
  source: AnimationObject;
  autoPlay?: boolean;
  loop?: boolean;
  speed?: number;
  resizeMode?: 'contain' | 'cover';
  /** Runs when the animation has played to its end. */
  onFinish?: () => void;
  /** Must give the size, which is kept free while the player loads. */
  style: StyleProp<ViewStyle>;
  testID?: string;
}

/** Plays a Lottie animation, by default once and at once. A new `key` plays it again. */
export function AnimationPlayer({
  autoPlay = true,
  loop = false,
  speed = 1,
  resizeMode = 'contain',
  onFinish,
  source,
  style,
  testID,
}: AnimationPlayerProps) {
  return (
    <View aria-hidden testID={testID} style={[{ pointerEvents: 'none' }, style]}>
      <Player
        source={source}
        autoPlay={autoPlay}
        loop={loop}
        speed={speed}
        resizeMode={resizeMode}
        onAnimationFinish={(isCancelled) => !isCancelled && onFinish?.()}
        style={FILL}
        webStyle={FILL}
      />
    </View>
  );
}
