import { useEffect, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { outOfReach } from '@/app/ui/layout/outOfReach';

/** A flick counts for as far as it would carry on in this many seconds. */
const COAST_SECONDS = 0.2;
/** Items farther than this from the one on show are not drawn, so their pictures do not load. */
const DRAWN_NEIGHBOURS = 2;

interface CarouselProps<Item> {
  data: readonly Item[];
  /** The item on show. The carousel slides there when it changes. */
  index: number;
  /** Receives the index that a swipe reached. */
  onIndexChange: (index: number) => void;
  itemWidth: number;
  /** The inset of the item on show from the left edge. */
  contentOffset?: number;
  renderItem: (item: Item, index: number) => ReactNode;
  testID?: string;
}

export function Carousel<Item>({
  data,
  index,
  onIndexChange,
  itemWidth,
  contentOffset = 0,
  renderItem,
  testID = 'carousel',
}: CarouselProps<Item>) {
  const lastIndex = Math.max(0, data.length - 1);
  const position = useSharedValue(index);

  useEffect(() => {
    position.set(withTiming(index));
  }, [index, position]);

  const pan = usePanGesture({
    testID,
    activeOffsetX: [-10, 10],
    failOffsetY: [-15, 15],
    onUpdate: ({ translationX }) => {
      'worklet';
      position.set(clamp(index - translationX / itemWidth, -0.15, lastIndex + 0.15));
    },
    onDeactivate: ({ translationX, velocityX }) => {
      'worklet';
      const step = clamp(
        Math.round(-(translationX + velocityX * COAST_SECONDS) / itemWidth),
        -1,
        1,
      );
      const reached = clamp(index + step, 0, lastIndex);
      position.set(withTiming(reached));
      if (reached !== index) scheduleOnRN(onIndexChange, reached);
    },
  });

  const slide = useAnimatedStyle(() => ({
    transform: [{ translateX: contentOffset - position.get() * itemWidth }],
  }));

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View testID={testID} collapsable={false} style={styles.window}>
        <Animated.View style={[styles.strip, { width: itemWidth * data.length }, slide]}>
          {data.map((item, place) => (
            <View key={place} {...outOfReach(place !== index)} style={{ width: itemWidth }}>
              {Math.abs(place - index) <= DRAWN_NEIGHBOURS && renderItem(item, place)}
            </View>
          ))}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  window: { width: '100%', overflow: 'hidden' },
  strip: { flexDirection: 'row' },
});
