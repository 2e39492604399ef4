import { StyleSheet } from 'react-native';
import { LogoWordmark } from '@/app/ui/artwork/LogoWordmark';

export function StepWordmark() {
  return <LogoWordmark style={styles.wordmark} />;
}

const styles = StyleSheet.create({ wordmark: { width: 130, height: 22 } });
