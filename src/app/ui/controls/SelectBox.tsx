import type { LucideIcon } from 'lucide-react-native';
import type { StyleProp, TextStyle } from 'react-native';
import { useInputStyles } from '@/app/ui/inputs/text/useInputStyles';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

interface SelectBoxProps extends BlockProps {
  /** What is being chosen. */
  name: string;
  /** The choice made, if any. */
  text: string | undefined;
  placeholder?: string;
  icon: LucideIcon;
  isOpen: boolean;
  isError?: boolean;
  color?: string;
  numberOfLines?: number;
  textStyle?: StyleProp<TextStyle>;
}

/** The closed box of a picker, which looks like a typed field. */
export function SelectBox({
  name,
  text,
  placeholder,
  icon: Icon,
  isOpen,
  isError,
  color,
  numberOfLines = 1,
  textStyle,
  style,
  ...blockProps
}: SelectBoxProps) {
  const { colors, sizes } = useTheme();
  const { inputBorder, inputContainer } = useInputStyles();
  const styles = useStyles();

  return (
    <Block
      row
      aria-label={text ? `${name}, ${text}` : name}
      aria-expanded={isOpen}
      hitSlop={sizes.base}
      {...blockProps}
      style={[
        inputBorder,
        inputContainer,
        styles.box,
        isOpen && styles.open,
        isError && styles.error,
        style,
      ]}
    >
      <CustomText
        defaultLineHeight
        numberOfLines={numberOfLines}
        maxFontSizeMultiplier={sizes.maxFontMultiplier}
        color={text ? color : colors.gray5}
        containerStyle={styles.choice}
        style={[styles.text, textStyle]}
      >
        {text ?? placeholder}
      </CustomText>
      <Icon size={20} color={color ?? colors.bodyTextLight} style={styles.icon} />
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  box: {
    gap: sizes.base,
    paddingRight: sizes.base * 1.5,
    borderColor: colors.clear,
    backgroundColor: colors.dropDownPickerBackground,
  },
  open: { borderColor: colors.accent4 },
  error: { borderColor: colors.error },
  // With `flex: 1` it would count for nothing in a box that is as wide as its content.
  choice: { flexGrow: 1, flexShrink: 1 },
  text: { fontSize: sizes.inputText },
  icon: { flexShrink: 0 },
}));
