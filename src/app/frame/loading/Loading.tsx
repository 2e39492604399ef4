import { useIsFocused } from '@react-navigation/native';
import { View } from 'react-native';
import { AppLogo } from '@/app/ui/artwork/AppLogo';
import { useLoadingVeil } from '@/app/ui/overlay/useLoadingVeil';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/** The brand mark, or with `spinner` the loading veil, which needs a screen around it. */
export function Loading({ spinner = false }: { spinner?: boolean }) {
  return spinner ? <Veiled /> : <Splash />;
}

function Splash() {
  const { colors } = useTheme();
  const styles = useStyles();

  return (
    <View style={styles.splash}>
      <AppLogo color2={colors.primary} style={styles.logo} />
    </View>
  );
}

function Veiled() {
  const styles = useStyles();
  const isFocused = useIsFocused();
  useLoadingVeil(true);

  return isFocused ? <View style={styles.tint} /> : null;
}

const useStyles = makeStyles(({ colors }) => ({
  splash: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.background,
  },
  logo: { width: 300, maxWidth: '88%', height: 300 },
  tint: { flex: 1, backgroundColor: '#00000020' },
}));
