import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from 'react-native';

export interface BulletPointLineProps {
  /** The bullet's character code. */
  bulletUnicode: number;
  color?: string;
  /** For the bullet. */
  style?: StyleProp<TextStyle>;
  children: ReactNode;
}

export function BulletPointLine({ bulletUnicode, color, style, children }: BulletPointLineProps) {
  return (
    <View style={styles.row}>
      <Text aria-hidden style={[style, color !== undefined && { color }]}>
        {String.fromCharCode(bulletUnicode)}
      </Text>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  content: { flex: 1, paddingLeft: 5 },
});
