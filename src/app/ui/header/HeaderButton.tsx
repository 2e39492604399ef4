import { Touchable, type TouchableProps } from '@/app/ui/buttons/Touchable';
import { makeStyles } from '@/app/ui/theme/makeStyles';

const HIT_SLOP = { top: 20, bottom: 20 };

/** An icon's touch area in a header slot. */
export function HeaderButton(props: TouchableProps & { 'aria-label': string }) {
  const styles = useStyles();
  return <Touchable hitSlop={HIT_SLOP} {...props} style={styles.button} />;
}

const useStyles = makeStyles(({ sizes }) => ({
  button: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: sizes.base * 2,
  },
}));
