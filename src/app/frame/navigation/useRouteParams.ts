import { useRoute } from '@react-navigation/native';
import type { RootParamList, RouteName } from './RootParamList';

const NO_PARAMS = {};

/** The params of the named screen. Empty when it has none, or is drawn inside another route. */
export function useRouteParams<Name extends RouteName>(name: Name) {
  const route = useRoute();
  const params = route.name === name ? route.params : undefined;
  // Params are checked against the name where the screen is opened.
  return (params ?? NO_PARAMS) as NonNullable<RootParamList[Name]>;
}
