import type { Ref } from 'react';
import {
  TextInput as NativeTextInput,
  type TextInputInstance,
  type TextInputProps as NativeTextInputProps,
} from 'react-native';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { TextInputContainer, type FrameProps } from './TextInputContainer';
import { useFocusFlag } from './useFocusFlag';
import { useInputStyles } from './useInputStyles';

export interface NativeFieldProps extends Omit<NativeTextInputProps, 'onPress'> {
  ref?: Ref<TextInputInstance>;
}

export interface TextInputProps extends FrameProps, NativeFieldProps {}

export function TextInput(props: TextInputProps) {
  const { colors, sizes } = useTheme();
  const styles = useInputStyles();
  const [frameProps, { style, ...fieldProps }] = splitFrameProps(props);
  const [isFocused, focusHandlers] = useFocusFlag(props);
  const hasControlAtRight = props.hidePassword !== undefined || (props.showX && props.leftJustify);

  return (
    <TextInputContainer {...frameProps} isFocused={isFocused}>
      <NativeTextInput
        aria-label={fieldName(props)}
        maxFontSizeMultiplier={sizes.maxFontMultiplier}
        keyboardAppearance={colors.keyboardAppearance}
        placeholderTextColor={colors.gray4}
        {...fieldProps}
        {...focusHandlers}
        style={[
          styles.input,
          styles.inputContainer,
          hasControlAtRight && { paddingRight: sizes.base * 6 },
          style,
        ]}
      />
    </TextInputContainer>
  );
}

/** What assistive technology calls a field: its label, where that is a plain text. */
export function fieldName({ label }: FrameProps) {
  return typeof label === 'string' ? label.trim() : undefined;
}

export function splitFrameProps<Props extends FrameProps>({
  label,
  labelDecorator,
  labelColor,
  bold,
  detail,
  onPress,
  isError,
  error,
  backgroundColor,
  containerStyle,
  showX,
  onXPress,
  leftJustify,
  hidePassword,
  setHidePassword,
  ...fieldProps
}: Props) {
  const frameProps: FrameProps = {
    label,
    labelDecorator,
    labelColor,
    bold,
    detail,
    onPress,
    isError,
    error,
    backgroundColor,
    containerStyle,
    showX,
    onXPress,
    leftJustify,
    hidePassword,
    setHidePassword,
  };
  return [frameProps, fieldProps] as const;
}
