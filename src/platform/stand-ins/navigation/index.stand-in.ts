import { standIns } from '../handle';
import type { StandInNavigation } from '../types';

export function exposeNavigation(navigation: StandInNavigation) {
  standIns.navigation = navigation;
}
