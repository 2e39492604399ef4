import type { ComponentRef, Ref } from 'react';
import {
  // eslint-disable-next-line @typescript-eslint/no-restricted-imports -- the one that all others wrap
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  type View,
} from 'react-native';
import { isSecondTap } from '@/platform/double-tap';

export interface PressableProps extends Omit<NativePressableProps, 'onPress'> {
  onPress?: () => unknown;
  /** Names a set of controls that are meant to be tapped in quick succession, such as a pad's keys. */
  series?: string;
  ref?: Ref<ComponentRef<typeof View>>;
}

/** The base of everything that can be pressed. It ignores the second tap of a double tap. */
export function Pressable({ onPress, series, ...props }: PressableProps) {
  return (
    <NativePressable
      {...props}
      onPress={(event) => {
        if (!isSecondTap(event, series)) onPress?.();
      }}
      // Without this VoiceOver presses by faking a touch, which cannot be told from a finger's.
      onAccessibilityTap={() => {
        if (!props.disabled) onPress?.();
      }}
    />
  );
}
