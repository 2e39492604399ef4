import { View } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import type { LayoutFlags } from '@/app/ui/layout/layoutFlags';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { strings } from '@/app/vocabulary';
import { PASSWORD_STRENGTH_TEXT } from './passwordRules';
import { usePasswordScore } from './usePasswordScore';

const BEST_SCORE = 4;
const LARGEST_ONE_LINE_SCALE = 1.4;

/** The strength of a new password, in a word and as a bar. */
export function PasswordStrength({ password, ...layout }: { password: string } & LayoutFlags) {
  const styles = useStyles();
  const { fontScale } = useFontScale();
  const score = usePasswordScore(password);

  return (
    <Block {...layout}>
      <Block row={fontScale <= LARGEST_ONE_LINE_SCALE} justifyBetween>
        <CustomText unmask>{strings.SETTINGS.PASSWORD_STRENGTH}</CustomText>
        <CustomText unmask>{PASSWORD_STRENGTH_TEXT[score]}</CustomText>
      </Block>
      <View
        accessible
        role="progressbar"
        aria-label={strings.SETTINGS.PASSWORD_STRENGTH}
        aria-valuemin={0}
        aria-valuemax={BEST_SCORE}
        aria-valuenow={score}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${(score / BEST_SCORE) * 100}%` }]} />
      </View>
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  track: {
    height: 6,
    marginTop: sizes.base / 2,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: colors.gray2,
  },
  fill: { height: '100%', borderRadius: 3, backgroundColor: colors.primary },
}));
