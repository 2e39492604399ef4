import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/app/ui/layout/outOfReach';
import { useOverlayState } from './useOverlayState';

/** Holds the screens. A dialog or a sheet keeps screen readers and the Tab key from them. */
export function BeneathOverlay({ children }: { children: ReactNode }) {
  const modal = useOverlayState('modal');
  const bottomSheet = useOverlayState('bottomSheet');

  return (
    <View {...outOfReach(Boolean(modal || bottomSheet))} collapsable={false} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
