import { useState } from 'react';
import { useTimeout } from '@/app/ui/timing/useTimeout';
import { DarkFlag, NotificationPromptState } from '@/app/vocabulary';
import { useFeatureFlag } from '../flags/useFeatureFlag';

const MODAL_DELAY_MS = 2000;

/** Chooses banner or modal once all is known, and again only when the flag changes. */
export function usePromptForm(isAllKnown: boolean, showSoftPrompt: boolean) {
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const asBanner = getBooleanFeatureFlag(DarkFlag.ShouldUserSeePushNotificationBanner);
  const [form, setForm] = useState<NotificationPromptState>(NotificationPromptState.None);

  function displayBannerOrModal() {
    if (!showSoftPrompt) return;
    setForm(asBanner ? NotificationPromptState.ShowBanner : NotificationPromptState.ShowModal);
  }

  const delayMs = asBanner ? 0 : MODAL_DELAY_MS;
  useTimeout(displayBannerOrModal, isAllKnown ? delayMs : null);

  return [form, setForm] as const;
}
