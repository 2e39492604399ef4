import { useIsFocused } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { outOfReach } from '@/app/ui/layout/outOfReach';

/** In the browser a tab that was left stays behind the one on show, where the Tab key finds it. */
export function TabPage({ children }: PropsWithChildren) {
  const isFocused = useIsFocused();

  return (
    <View {...outOfReach(!isFocused)} collapsable={false} style={styles.fill}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
