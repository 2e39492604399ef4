import { use, useEffect, useRef, type ComponentRef, type Ref } from 'react';
import {
  // eslint-disable-next-line @typescript-eslint/no-restricted-imports -- the one that all others wrap
  Pressable as NativePressable,
  type PressableProps as NativePressableProps,
  type View,
} from 'react-native';
import { ScreenBusyContext } from '@/app/ui/layout/ScreenBusyContext';
import { isSecondTap } from '@/platform/double-tap';

export interface PressableProps extends Omit<NativePressableProps, 'onPress'> {
  onPress?: () => unknown;
  /** Names a set of controls that are meant to be tapped in quick succession, such as a pad's keys. */
  series?: string;
  ref?: Ref<ComponentRef<typeof View>>;
}

/** The base of everything that can be pressed. It ignores the second tap of a double tap. */
export function Pressable({ onPress, series, ...props }: PressableProps) {
  const isBusy = use(ScreenBusyContext) || Boolean(props['aria-busy']);
  const readyAt = useRef(Infinity);
  useEffect(() => {
    readyAt.current = Infinity;
    if (!isBusy) requestAnimationFrame(() => (readyAt.current = performance.now()));
  }, [isBusy]);

  return (
    <NativePressable
      {...props}
      onPress={(event) => {
        // A popup over a busy screen can still be used.
        if (!isSecondTap(event, series, isBusy ? undefined : readyAt.current)) onPress?.();
      }}
      // Without this VoiceOver presses by faking a touch, which cannot be told from a finger's.
      onAccessibilityTap={() => {
        if (!props.disabled) onPress?.();
      }}
    />
  );
}
