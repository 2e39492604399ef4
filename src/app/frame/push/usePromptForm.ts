import { useEffect, useEffectEvent, useState } from 'react';
import { DarkFlag, NotificationPromptState } from '@/app/vocabulary';
import { useFeatureFlag } from '../flags/useFeatureFlag';

const MODAL_DELAY_MS = 2000;

/** Chooses banner or modal once all is known, and again only when the flag changes. */
export function usePromptForm(isAllKnown: boolean, showSoftPrompt: boolean) {
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const asBanner = getBooleanFeatureFlag(DarkFlag.ShouldUserSeePushNotificationBanner);
  const [form, setForm] = useState<NotificationPromptState>(NotificationPromptState.None);

  const displayBannerOrModal = useEffectEvent(() => {
    if (!showSoftPrompt) return;
    setForm(asBanner ? NotificationPromptState.ShowBanner : NotificationPromptState.ShowModal);
  });

  useEffect(() => {
    if (!isAllKnown) return;
    const timer = setTimeout(() => displayBannerOrModal(), asBanner ? 0 : MODAL_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isAllKnown, asBanner]);

  return [form, setForm] as const;
}
