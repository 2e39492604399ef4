/*
 * Draws a filled, rounded button with its spinner and label in a row. While `loading` is set, the
 * spinner stands before the label and `Touchable` is told it is busy, so presses are dropped
 * although the button does not look disabled.
 */
import type { ReactNode } from 'react';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Spinner } from './Spinner';
import { Touchable } from './Touchable';

interface ToolbarButtonProps {
  /** The label; without it, the children are. */
  title?: string;
  children?: ReactNode;
  onPress: () => unknown;
  loading?: boolean;
  testID?: string;
}

/** The action in the toolbar above the keyboard: `ScreenLayout`'s `toolbarButton`. */
export function ToolbarButton({ title, children, onPress, loading, testID }: ToolbarButtonProps) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();

  // `hitSlop` lets a touch land up to 6 outside each edge without changing the layout. Only a null
  // or undefined `title` gives way to the children: an empty string still wins.
  return (
    <Touchable testID={testID} busy={loading} onPress={onPress} hitSlop={6} style={styles.button}>
      {loading && <Spinner aria-hidden size="small" color={colors.buttonText} />}
      <CustomText
        unmask
        medium
        color={colors.buttonText}
        maxFontSizeMultiplier={sizes.maxFontMultiplier}
      >
        {title ?? children}
      </CustomText>
    </Touchable>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.base,
    minHeight: sizes.base * 4,
    paddingHorizontal: sizes.base * 2,
    borderRadius: sizes.base * 3,
    backgroundColor: colors.buttonBackground,
  },
}));
