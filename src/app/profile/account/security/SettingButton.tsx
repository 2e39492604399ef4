import { StyleSheet } from 'react-native';
import { AppButton, type AppButtonProps } from '@/app/ui/buttons/AppButton';

/** A button as wide as its title, at the right edge. */
export function SettingButton(props: AppButtonProps) {
  return (
    <AppButton
      {...props}
      containerStyle={styles.container}
      boneStyle={styles.bone}
      style={styles.button}
    />
  );
}

const styles = StyleSheet.create({
  container: { alignSelf: 'flex-end', width: 'auto', paddingVertical: 0 },
  bone: { width: 120, minHeight: 44 },
  button: { width: 'auto', minWidth: 120, minHeight: 44, paddingHorizontal: 16 },
});
