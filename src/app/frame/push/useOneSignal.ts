import { createContext, use } from 'react';
import type { Navigation, NotificationPromptState } from '@/app/vocabulary';
import type { NotificationPromptMedium } from './NotificationPromptMedium';
import type { PushConfiguration } from './usePushConfiguration';

interface OneSignalContextValue {
  pushConfiguration: PushConfiguration;
  /** The form of the soft prompt that screens should show now. */
  notificationPromptState: NotificationPromptState;
  setNotificationPromptState: (state: NotificationPromptState) => void;
  /** Whether the soft prompt may be offered at all. */
  showSoftPrompt: boolean;
  /** The user accepted the soft prompt. Rejects when the system's own question is answered with no. */
  softPromptOnPress: (screen: Navigation, medium: NotificationPromptMedium) => Promise<void>;
  hasNotificationPermission: boolean;
  canPromptReview: boolean;
  setCanPromptReview: (canPromptReview: boolean) => void;
}

export const OneSignalContext = createContext<OneSignalContextValue | null>(null);

export function useOneSignal() {
  const context = use(OneSignalContext);
  if (!context) throw new Error('useOneSignal must be used within a OneSignalProvider');
  return context;
}
