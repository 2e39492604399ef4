import { View } from 'react-native';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { CustomModal } from './CustomModal';
import { Snackbar } from './Snackbar';
import { useOverlayState } from './useOverlayState';

const Confetti = lazyComponent(() => import('./Confetti').then((m) => m.Confetti));

/** Draws the overlay above every screen. It belongs inside the gesture system's root view. */
export function OverlayLayer() {
  const styles = useStyles();
  const [snackbar] = useOverlayState('snackbars');
  const bottomSheet = useOverlayState('bottomSheet');
  const confetti = useOverlayState('confetti');
  const modal = useOverlayState('modal');
  const loading = useOverlayState('loading');

  return (
    <View
      accessibilityViewIsModal={Boolean(modal || bottomSheet)}
      style={[styles.passThrough, styles.layer]}
    >
      {bottomSheet ? <View style={styles.passThrough}>{bottomSheet}</View> : null}
      {confetti !== null && <Confetti key={confetti} />}
      {modal && <CustomModal {...modal} />}
      {loading && <Spinner testID="loadingVeil" style={styles.veil} />}
      {snackbar && (
        <View style={[styles.passThrough, styles.snackbars]}>
          <Snackbar key={snackbar.id} snackbar={snackbar} />
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  passThrough: { position: 'absolute', inset: 0, pointerEvents: 'box-none' },
  layer: { zIndex: 999 },
  veil: { position: 'absolute', inset: 0, backgroundColor: '#00000020' },
  snackbars: { paddingTop: sizes.base * 8, paddingHorizontal: 11 },
}));
