import { useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { isSecondTap } from '../../double-tap';
import { currentDialog, watchDialogs } from './askInDialog';

export function StandInDialogs() {
  const dialog = useSyncExternalStore(watchDialogs, currentDialog);
  if (!dialog) return null;

  return (
    <View style={styles.backdrop}>
      <View role="dialog" aria-label={dialog.title} testID="stand-in-dialog" style={styles.dialog}>
        <Text style={styles.title}>{dialog.title}</Text>
        {dialog.message ? <Text style={styles.message}>{dialog.message}</Text> : null}
        {dialog.choices.map((choice, index) => (
          <Pressable
            key={choice}
            role="button"
            onPress={(event) => {
              if (!isSecondTap(event)) dialog.choose(index);
            }}
            style={styles.choice}
          >
            <Text style={styles.choiceText}>{choice}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    inset: 0,
    zIndex: 10_000,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000066',
  },
  dialog: { width: 280, borderRadius: 14, backgroundColor: '#ffffff' },
  title: { padding: 16, fontSize: 16, fontWeight: '600', textAlign: 'center' },
  message: { paddingHorizontal: 16, paddingBottom: 16, fontSize: 13, textAlign: 'center' },
  choice: { padding: 13, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: '#c4c4c4' },
  choiceText: { fontSize: 16, color: '#0b57d0', textAlign: 'center' },
});
