import type { ComponentType } from 'react';
import type { RouteName } from '@/app/frame/navigation/RootParamList';

/** A feature's screens by route name. A screen takes no props: it reads its params with a hook. */
export type ScreenRegistry = Partial<Record<RouteName, ComponentType>>;
