import Check from 'lucide-react-native/icons/check';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';
import type { SnackbarType } from '@/app/vocabulary';

// Not theme tokens: these are tuned for the snackbar's dark card.
const BADGES = {
  information: { Glyph: Info, color: '#00BAF8', opacity: 0.3 },
  warning: { Glyph: TriangleAlert, color: '#FFFF00', opacity: 0.3 },
  success: { Glyph: Check, color: '#96D44E', opacity: 0.3 },
  error: { Glyph: TriangleAlert, color: '#ED3251', opacity: 0.18 },
} satisfies Record<SnackbarType, unknown>;

export function SnackbarIcon({ type }: { type: SnackbarType }) {
  const { Glyph, color, opacity } = BADGES[type];

  return (
    <View aria-hidden style={styles.badge}>
      <View style={[StyleSheet.absoluteFill, styles.disc, { backgroundColor: color, opacity }]} />
      <View>
        <Glyph size={18} color={color} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: { width: 33, height: 33, alignItems: 'center', justifyContent: 'center' },
  disc: { borderRadius: 17 },
});
