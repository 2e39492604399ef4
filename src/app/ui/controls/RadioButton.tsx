import { StyleSheet, View } from 'react-native';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

interface RadioButtonProps extends BlockProps {
  isChecked: boolean;
  onPress: () => void;
  color?: string;
}

/**
 * Children stand beside the ring as part of the control, and give it its name. A ring on its own
 * needs an `aria-label`.
 */
export function RadioButton({ isChecked, color, children, ...blockProps }: RadioButtonProps) {
  const { colors } = useTheme();
  const ink = color ?? colors.primary;

  return (
    <Block
      row
      alignCenter
      isTouchableOpacity
      series="choices"
      role="radio"
      aria-checked={isChecked}
      {...blockProps}
    >
      <View style={[styles.ring, { borderColor: isChecked ? ink : colors.gray4 }]}>
        {isChecked && <View style={[styles.dot, { backgroundColor: ink }]} />}
      </View>
      {children}
    </Block>
  );
}

const styles = StyleSheet.create({
  ring: {
    width: 20,
    height: 20,
    margin: 12,
    borderWidth: 2,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5 },
});
