// The back key must reach the navigator even before any screen has listened to it.
import '../../back-key';
import { standIns } from '../handle';
import type { StandInNavigation } from '../types';

export function exposeNavigation(navigation: StandInNavigation) {
  standIns.navigation = navigation;
}
