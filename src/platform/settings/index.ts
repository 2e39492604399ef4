import defaults from './defaults.json';
import { givenSettings } from './givenSettings';
import type { Settings } from './types';

export const settings: Settings = { ...defaults, ...givenSettings };
