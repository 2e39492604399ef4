import { Touchable, type TouchableProps } from '@/app/ui/buttons/Touchable';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/** The small rounded button for the bar above the keyboard. */
export function PillButton({ style, children, ...touchableProps }: TouchableProps) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();

  return (
    <Touchable {...touchableProps} style={[styles.pill, style]}>
      <CustomText unmask color={colors.buttonText} maxFontSizeMultiplier={sizes.maxFontMultiplier}>
        {children}
      </CustomText>
    </Touchable>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  pill: {
    height: 38,
    margin: sizes.base,
    paddingHorizontal: sizes.base * 2,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.buttonBackground,
  },
}));
