import { useDeepLinks } from '@/app/frame/deep-links/useDeepLinks';
import { Loading } from '@/app/frame/loading/Loading';
import { baseStackOptions } from '@/app/frame/navigation/baseStackOptions';
import { isBuildOutdated } from '@/app/frame/remote-config/minimumBuild';
import { useRealtimeDatabase } from '@/app/frame/remote-config/useRealtimeDatabase';
import { useAuth } from '@/app/frame/session/useAuth';
import { lazyComponent } from '@/app/ui/lazy/lazyComponent';
import { Navigation } from '@/app/vocabulary';
import { LandingStack } from './navigation/LandingStack';
import { Stack, stackScreens } from './navigation/Stack';
import { instant } from './navigation/transitions';

const Master = lazyComponent(() => import('./Master').then((m) => m.Master), <Loading />);
const ForceUpdate = lazyComponent(
  () => import('./force-update/ForceUpdate').then((m) => m.ForceUpdate),
  <Loading />,
);

/** Decides what the whole window shows. */
export function Router({ loading }: { loading: boolean }) {
  useDeepLinks();
  const { authIsLoading, isSignedIn } = useAuth();
  const { minimumBuildNumber } = useRealtimeDatabase();

  if (loading || authIsLoading) return <Loading />;
  if (isBuildOutdated(minimumBuildNumber)) return <ForceUpdate />;

  return (
    <Stack.Navigator screenOptions={{ ...baseStackOptions, ...instant }}>
      {isSignedIn ? (
        <Stack.Screen name="Master" component={Master} />
      ) : (
        <Stack.Screen
          name={Navigation.LandingStack}
          component={LandingStack}
          options={{ gestureDirection: 'horizontal-inverted' }}
        />
      )}
      {stackScreens([Navigation.MaintenanceMode])}
    </Stack.Navigator>
  );
}
