import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { AccessibilityInfo } from 'react-native';

interface AnnouncementOptions {
  /** Cuts short what is being said, for a text that each key replaces. */
  interrupts?: boolean;
}

/** Has a phone's screen reader say a text when it appears or changes. `role="alert"` does so only in a browser. */
export function useAnnouncement(
  text: string | undefined,
  { interrupts = false }: AnnouncementOptions = {},
) {
  const navigation = use(NavigationContext);

  const announce = useEffectEvent((words: string) => {
    // A covered page stays mounted, and fresh data can still change what it says.
    if (navigation?.isFocused() === false) return;
    // The browser's `AccessibilityInfo` lacks this.
    AccessibilityInfo.announceForAccessibilityWithOptions?.(words, { queue: !interrupts });
  });

  useEffect(() => {
    if (text) announce(text);
  }, [text]);
}
