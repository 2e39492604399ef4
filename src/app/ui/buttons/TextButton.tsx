/*
 * Splits its props between two elements: the press, the disabled state, the test id and the
 * accessible name go to a `Touchable`, and the rest, `style` and children included, goes to the
 * `CustomText` inside it.
 */
import { StyleSheet } from 'react-native';
import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { Touchable } from './Touchable';

/**
 * `SupportFooter` uses this as its minimum height too, so a change here moves both.
 */
export const TEXT_BUTTON_HEIGHT = 50;

type TextButtonProps = Omit<CustomTextProps, 'link' | 'onPressTooltip'>;

export function TextButton({
  onPress,
  disabled,
  testID,
  'aria-label': label,
  ...textProps
}: TextButtonProps) {
  return (
    <Touchable
      aria-label={label}
      testID={testID}
      disabled={disabled}
      onPress={onPress}
      style={styles.button}
    >
      <CustomText {...textProps} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: TEXT_BUTTON_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
