import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { RootParamList } from '@/app/frame/navigation/RootParamList';
import { screenFor, type RegisteredRouteName } from '@/app/root/screens/screenFor';

export const Stack = createStackNavigator<RootParamList>();

/** The screen elements of these routes, as children for `Stack.Navigator`. */
export function stackScreens(names: RegisteredRouteName[], options?: StackNavigationOptions) {
  return names.map((name) => (
    <Stack.Screen key={name} name={name} component={screenFor(name)} options={options} />
  ));
}
