import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  FadeOutDown,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { CustomText } from '@/app/ui/text/CustomText';
import { useAnnouncement } from '@/app/ui/text/useAnnouncement';

const ENTRY_DROP = 50;
const EXIT = FadeOutDown.duration(100);

/** An amount whose new characters slide up into place, while the others stay still. */
export function SlidingAmount({ text }: { text: string }) {
  useAnnouncement(text, { interrupts: true });

  return (
    <View accessible role="status" aria-label={text} testID="numberPadAmount" style={styles.row}>
      {[...text].map((character, position) => (
        <SlidingCharacter key={`${position}:${character}`} character={character} />
      ))}
    </View>
  );
}

function SlidingCharacter({ character }: { character: string }) {
  const drop = useSharedValue(ENTRY_DROP);
  const slide = useAnimatedStyle(() => ({
    opacity: 1 - Math.max(0, drop.get()) / ENTRY_DROP,
    transform: [{ translateY: drop.get() }],
  }));

  useEffect(() => {
    drop.set(withSpring(0, { duration: 200, dampingRatio: 0.8 }));
  }, [drop]);

  return (
    <Animated.View exiting={EXIT}>
      <Animated.View style={slide}>
        <CustomText defaultLineHeight isAdaptive={false} style={styles.character}>
          {character}
        </CustomText>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  character: { fontSize: 48 },
});
