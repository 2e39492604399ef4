import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { Block } from '@/app/ui/layout/Block';
import type { LayoutFlags } from '@/app/ui/layout/layoutFlags';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import {
  AnalyticsEvent,
  formatString,
  type Navigation,
  NotificationPromptState,
  strings,
} from '@/app/vocabulary';
import { useAnalytics } from '../analytics/useAnalytics';
import { Banner } from './Banner';
import { NotificationPromptMedium, promptEventParams } from './NotificationPromptMedium';
import { PushPromptBell } from './PushPromptBell';
import { useOneSignal } from './useOneSignal';

const copy = strings.PUSH_NOTIFICATION_TEST;
const MODAL_ACCEPTED = { params: { modalPushNotificationsAccepted: 'true' } };

interface SoftPushPromptProps extends LayoutFlags {
  screen: Navigation;
  /** What the screen is about: "investment", "repayment" or "transaction". */
  activity: string;
  /** Adds the answer to the event that the modal's button sends. */
  reportsAcceptance?: boolean;
}

/**
 * The invitation to turn notifications on, whenever it is due: a banner in this place, or a modal
 * over the screen. The layout flags space the banner.
 */
export function SoftPushPrompt({
  screen,
  activity,
  reportsAcceptance,
  ...layout
}: SoftPushPromptProps) {
  const { notificationPromptState, setNotificationPromptState, softPromptOnPress } = useOneSignal();
  const { sendEvent } = useAnalytics();
  const { openModal } = useOverlay();
  const isFocused = useIsFocused();
  const message = formatString(copy.BODY, activity);

  const hide = () => setNotificationPromptState(NotificationPromptState.None);

  function accept(event: AnalyticsEvent, medium: NotificationPromptMedium) {
    const withAnswer = reportsAcceptance && medium === NotificationPromptMedium.Modal;
    void sendEvent(event, withAnswer ? MODAL_ACCEPTED : undefined);
    hide();
    void softPromptOnPress(screen, medium);
  }

  function decline(medium: NotificationPromptMedium) {
    void sendEvent(AnalyticsEvent.PushNotificationPromptDeclined, {
      params: promptEventParams(screen, medium),
    });
    hide();
  }

  const showModal = useEffectEvent(() =>
    openModal({
      title: copy.TITLE,
      message,
      animation: <PushPromptBell size={100} />,
      buttonText: copy.CTA_TEXT,
      onPress: () =>
        accept(AnalyticsEvent.PushNotificationModalTapped, NotificationPromptMedium.Modal),
      textButtonText: copy.SKIP_TEXT,
      onTextButtonPress: hide,
      onBackdropPress: hide,
      onClose: () => decline(NotificationPromptMedium.Modal),
    }),
  );

  const isModalDue = isFocused && notificationPromptState === NotificationPromptState.ShowModal;
  useEffect(() => {
    if (isModalDue) showModal();
  }, [isModalDue]);

  if (notificationPromptState !== NotificationPromptState.ShowBanner) return null;
  return (
    <Block fullWidth {...layout}>
      <Banner
        message={message}
        ctaText={copy.CTA_TEXT}
        onPress={() =>
          accept(AnalyticsEvent.PushNotificationBannerTapped, NotificationPromptMedium.Banner)
        }
        onDismiss={() => decline(NotificationPromptMedium.Banner)}
      />
    </Block>
  );
}
