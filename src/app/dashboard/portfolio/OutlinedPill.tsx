/*
 * Draws a small bordered button around a title and calls `onPress` when it is tapped. Size and
 * text scaling come from the theme, so callers supply just the words and the action.
 */
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/** A quiet way on to another screen. */
export function OutlinedPill({ title, onPress }: { title: string; onPress: () => void }) {
  // The font multiplier caps how far large system text can stretch the title, which keeps the
  // pill's shape.
  const { sizes } = useTheme();
  const styles = useStyles();

  return (
    <Block
      alignCenter
      justifyCenter
      isTouchableOpacity
      hitSlop={sizes.base}
      style={styles.pill}
      onPress={onPress}
    >
      <CustomText unmask small medium primary maxFontSizeMultiplier={sizes.maxFontMultiplier}>
        {title}
      </CustomText>
    </Block>
  );
}

/**
 * The radius of 17 is half the minimum height of 34, which makes the ends fully round at that
 * height.
 */
const useStyles = makeStyles(({ colors, sizes }) => ({
  pill: {
    minWidth: 90,
    minHeight: 34,
    paddingHorizontal: sizes.base * 1.25,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: colors.primary,
  },
}));
