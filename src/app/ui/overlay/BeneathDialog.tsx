import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/app/ui/layout/outOfReach';
import { useOverlayState } from './useOverlayState';

/** Holds the screens. An open dialog keeps screen readers and the Tab key from them. */
export function BeneathDialog({ children }: { children: ReactNode }) {
  const hasDialog = useOverlayState('modal') !== null;

  return (
    <View {...outOfReach(hasDialog)} collapsable={false} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
