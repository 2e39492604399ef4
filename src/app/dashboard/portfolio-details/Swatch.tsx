import { Block } from '@/app/ui/layout/Block';
import { makeStyles } from '@/app/ui/theme/makeStyles';

export function Swatch({ color }: { color: string }) {
  const styles = useStyles();
  return <Block mr1 corner={2} backgroundColor={color} style={styles.swatch} />;
}

const useStyles = makeStyles(({ colors }) => ({
  swatch: { width: 16, height: 16, borderWidth: 1, borderColor: colors.bodyText },
}));
