import { useEffect, useState } from 'react';
import { Dimensions, Keyboard, View, type ViewProps } from 'react-native';
import { useKeyboardHeight } from './useKeyboardHeight';

/**
 * A view that starts at the top of the screen and keeps its content clear of the keyboard. Unlike
 * `KeyboardAvoidingView`, it also avoids a keyboard that was up before it appeared.
 */
export function AboveKeyboard({ style, ...viewProps }: ViewProps) {
  const { keyboardHeight } = useKeyboardHeight();
  const [height, setHeight] = useState(0);

  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardWillChangeFrame', (event) =>
      Keyboard.scheduleLayoutAnimation(event),
    );
    return () => subscription.remove();
  }, []);

  const keyboardTop = Dimensions.get('screen').height - keyboardHeight;
  const covered = keyboardHeight > 0 ? Math.max(0, height - keyboardTop) : 0;

  return (
    <View
      {...viewProps}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[style, { paddingBottom: covered }]}
    />
  );
}
