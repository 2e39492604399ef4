import { standIns } from '../stand-ins/handle';
import type { AppBadge } from './types';

export const appBadge: AppBadge = { clear: async () => standIns.record('appBadge.clear') };
