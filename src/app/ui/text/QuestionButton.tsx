import QuestionIcon from 'lucide-react-native/icons/circle-question-mark';
import { StyleSheet, View } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { useFontScale } from '@/app/ui/theme/useFontScale';

const ICON_SIZE = 16;
const TOUCH_SIZE = 44;

interface QuestionButtonProps {
  onPress: () => void;
  color: string;
}

/** The tooltip button. It takes only its icon's room in a line of text; its touch area overhangs. */
export function QuestionButton({ onPress, color }: QuestionButtonProps) {
  const size = ICON_SIZE * useFontScale().imageScale;
  const overhang = (size - TOUCH_SIZE) / 2;

  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <QuestionIcon size={size} color={color} strokeWidth={1.75} />
      <Pressable
        role="button"
        aria-label="More information"
        onPress={() => onPress()}
        style={[styles.touchArea, { top: overhang, left: overhang }]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // An inline view stands on the baseline: the offset centres it on the letters.
  box: { transform: [{ translateX: 4 }, { translateY: 2 }], marginRight: 4 },
  touchArea: { position: 'absolute', width: TOUCH_SIZE, height: TOUCH_SIZE },
});
