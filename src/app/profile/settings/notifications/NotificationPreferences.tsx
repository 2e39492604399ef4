import { useOnFocus } from '@/app/frame/navigation/useOnFocus';
import { useOneSignal } from '@/app/frame/push/useOneSignal';
import { asRequestFailure } from '@/app/frame/requests/RequestFailure';
import { Card } from '@/app/ui/cards/Card';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, navigationTitle, PushNotificationCategory, strings } from '@/app/vocabulary';
import { NotificationCategory } from './NotificationCategory';

const { SETTINGS } = strings;

/** Milestones has no row. Each update carries its flag along unchanged. */
const ROWS = [
  {
    category: PushNotificationCategory.Transfers,
    title: SETTINGS.NOTIFICATION_TITLE_TRANSFERS,
    text: SETTINGS.NOTIFICATION_TITLE_TRANSFERS_TEXT,
  },
  {
    category: PushNotificationCategory.Summaries,
    title: SETTINGS.NOTIFICATION_TITLE_SUMMARIES,
    text: SETTINGS.NOTIFICATION_TITLE_SUMMARIES_TEXT,
  },
  {
    category: PushNotificationCategory.Bonuses,
    title: SETTINGS.NOTIFICATION_TITLE_BONUSES,
    text: SETTINGS.NOTIFICATION_TITLE_BONUSES_TEXT,
  },
  {
    category: PushNotificationCategory.News,
    title: SETTINGS.NOTIFICATION_TITLE_NEWS,
    text: SETTINGS.NOTIFICATION_TITLE_NEWS_TEXT,
  },
  {
    category: PushNotificationCategory.Alerts,
    title: SETTINGS.NOTIFICATION_TITLE_ALERTS,
    text: SETTINGS.NOTIFICATION_TITLE_ALERTS_TEXT,
  },
];

export function NotificationPreferences() {
  const { enqueueSnackbar } = useOverlay();
  const {
    pushNotificationSubscriptionConfiguration: held,
    pushNotificationSubscriptionConfigurationLoading: loading,
    refetchPushNotificationSubscriptionConfiguration: refetch,
    failed,
    updatePushConfiguration,
  } = useOneSignal().pushConfiguration;
  const subscription = failed ? null : held;

  useOnFocus(({ isFirst }) => (isFirst || failed) && refetch());

  function update(category: PushNotificationCategory, isOn: boolean) {
    if (!subscription) return;
    const input = {
      pushNotificationSubscriptionConfiguration: { ...subscription, [category]: isOn },
    };
    updatePushConfiguration({ variables: { input } }).catch(
      (thrown: unknown) =>
        asRequestFailure(thrown).handled || enqueueSnackbar({ body: SETTINGS.UPDATE_FAILED }),
    );
  }

  return (
    <ScreenLayout
      fullBleed
      testID="notificationPreferencesScreen"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.NotificationPreferences)}
      // A switch sends all six flags, so none can be pressed until they are fresh.
      loading={loading}
      refreshCallback={refetch}
    >
      {subscription &&
        ROWS.map(({ category, title, text }) => (
          <NotificationCategory
            key={category}
            title={title}
            text={text}
            isOn={subscription[category]}
            onChange={(isOn) => update(category, isOn)}
          />
        ))}
      {!subscription && !loading && (
        <Card mx2>
          <CustomText unmask>{SETTINGS.RELOAD_NOTIFICATIONS}</CustomText>
        </Card>
      )}
    </ScreenLayout>
  );
}
