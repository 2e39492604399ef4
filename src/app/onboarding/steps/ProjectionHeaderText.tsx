import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';

export function ProjectionHeaderText({ projectionAmountCents }: { projectionAmountCents: number }) {
  const { maxFontMultiplier } = useTheme().sizes;
  const styles = useStyles();

  return (
    <Block alignCenter>
      <CustomText semiBold maxFontSizeMultiplier={maxFontMultiplier} style={styles.amount}>
        {formatCents(projectionAmountCents)}
      </CustomText>
      <CustomText small maxFontSizeMultiplier={maxFontMultiplier} containerStyle={styles.subtext}>
        {strings.SIGN_UP.PROJECTION_HEADER_SUBTEXT}
      </CustomText>
    </Block>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  amount: { fontSize: sizes.headerText },
  subtext: { marginTop: -4 },
}));
