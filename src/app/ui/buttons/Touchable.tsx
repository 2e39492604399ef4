import { use, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { ScreenBusyContext } from '@/app/ui/layout/ScreenBusyContext';
import { Pressable, type PressableProps } from './Pressable';

export interface TouchableProps extends Omit<PressableProps, 'style' | 'children'> {
  /** Ignores presses without looking disabled. */
  busy?: boolean;
  /** False leaves it as it is while pressed. */
  dims?: boolean;
  /** For a button that stands for a choice: whether it is the one made. */
  selected?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The base of every button: it dims while pressed, and ignores presses while its screen is busy. */
export function Touchable({
  onPress,
  busy,
  dims = true,
  selected,
  style,
  ...props
}: TouchableProps) {
  const isScreenBusy = use(ScreenBusyContext);
  const isBusy = Boolean(busy) || isScreenBusy;

  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      // A phone calls this state selected; a browser allows a button only to be pressed.
      accessibilityState={{ selected }}
      aria-pressed={selected}
      {...props}
      onPress={() => {
        if (!isBusy) onPress?.();
      }}
      style={({ pressed }) => [style, pressed && dims && !isBusy && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
