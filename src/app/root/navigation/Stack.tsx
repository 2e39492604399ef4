import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { RootParamList } from '@/app/frame/navigation/RootParamList';
import { screenFor, type RegisteredRouteName } from '@/app/root/screens/screenFor';
import { Navigation } from '@/app/vocabulary';

export const Stack = createStackNavigator<RootParamList>();

// With an id, a covered screen that is opened again moves to the top, and is not there twice.
const sameId = () => 'only';

/** The screen elements of these routes, as children for `Stack.Navigator`. */
export function stackScreens(names: RegisteredRouteName[], options?: StackNavigationOptions) {
  return names.map((name) => (
    <Stack.Screen
      key={name}
      name={name}
      component={screenFor(name)}
      options={options}
      getId={name === Navigation.MaintenanceMode ? sameId : undefined}
    />
  ));
}
