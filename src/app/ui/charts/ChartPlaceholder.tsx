import { StyleSheet, View } from 'react-native';

/** Holds a chart's place while its code loads, so that the screen does not jump. */
export function ChartPlaceholder() {
  return <View style={styles.placeholder} />;
}

const styles = StyleSheet.create({ placeholder: { width: '100%', aspectRatio: 4 / 3 } });
