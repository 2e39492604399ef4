import type { StandInNavigation } from '../types';

/** Lets tests open screens by name. A phone build offers no such door. */
export function exposeNavigation(_navigation: StandInNavigation) {}
