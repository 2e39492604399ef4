import { use, type ComponentRef, type ReactNode, type Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { ScreenBusyContext } from '@/app/ui/layout/ScreenBusyContext';

export interface TouchableProps extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
  onPress?: () => unknown;
  /** Ignores presses without looking disabled. */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<ComponentRef<typeof View>>;
}

/** The base of every button: it dims while pressed, and ignores presses while its screen is busy. */
export function Touchable({ onPress, busy, style, ...props }: TouchableProps) {
  const isScreenBusy = use(ScreenBusyContext);
  const isBusy = Boolean(busy) || isScreenBusy;

  return (
    <Pressable
      role="button"
      aria-busy={isBusy}
      {...props}
      onPress={() => {
        if (!isBusy) onPress?.();
      }}
      style={({ pressed }) => [style, pressed && !isBusy && styles.pressed]}
    />
  );
}

const styles = StyleSheet.create({ pressed: { opacity: 0.7 } });
