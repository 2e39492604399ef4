import { StyleSheet } from 'react-native';
import { AppButton, type AppButtonProps } from '@/app/ui/buttons/AppButton';
import { Block } from '@/app/ui/layout/Block';

/** A setting at the left, and the button that changes it at the right. */
export function SettingRow({ children, ...button }: AppButtonProps) {
  return (
    <Block row alignCenter>
      <Block flex mr2>
        {children}
      </Block>
      <AppButton {...button} containerStyle={styles.container} style={styles.button} />
    </Block>
  );
}

const styles = StyleSheet.create({
  container: { width: 'auto', paddingVertical: 0 },
  button: { width: 'auto', minWidth: 120, minHeight: 44, paddingHorizontal: 16 },
});
