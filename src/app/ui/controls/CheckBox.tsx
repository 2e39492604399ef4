import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';

const TOUCH_SIZE = 44;

interface CheckBoxProps extends Pick<BlockProps, 'style' | 'testID'> {
  isChecked: boolean;
  onPress: () => void;
  /** What ticking the box means. */
  'aria-label': string;
  color?: string;
}

export function CheckBox({ isChecked, color, testID, style, ...controlProps }: CheckBoxProps) {
  const { colors } = useTheme();
  const size = 20 * useFontScale().imageScale;
  const ink = color ?? colors.bodyTextLight;

  return (
    <View style={[{ width: size, height: size }, style]}>
      <Block
        {...controlProps}
        role="checkbox"
        // Boxes are ticked in quick succession, but a double tap must not untick one.
        series={isChecked ? undefined : 'checkBoxes'}
        aria-checked={isChecked}
        testID={testID && `${testID}-${isChecked ? 'checked' : 'unchecked'}`}
        style={[styles.touchArea, { margin: (size - TOUCH_SIZE) / 2 }]}
      >
        <View
          style={[
            styles.box,
            { width: size, height: size, borderColor: ink },
            isChecked && { borderWidth: 0, backgroundColor: ink },
          ]}
        >
          {isChecked && <Check size={size * 0.75} strokeWidth={3} color={colors.white} />}
        </View>
      </Block>
    </View>
  );
}

const styles = StyleSheet.create({
  touchArea: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 4 },
});
