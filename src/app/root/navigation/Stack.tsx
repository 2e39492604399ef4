import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { RootParamList, RouteName } from '@/app/frame/navigation/RootParamList';
import { screenFor } from '@/app/root/screens/screenFor';

export const Stack = createStackNavigator<RootParamList>();

/** The screen elements of these routes, as children for `Stack.Navigator`. */
export function stackScreens(names: RouteName[], options?: StackNavigationOptions) {
  return names.map((name) => (
    <Stack.Screen key={name} name={name} component={screenFor(name)} options={options} />
  ));
}
