import type { ComponentType } from 'react';
import { View, type ViewProps } from 'react-native';
import { standIns } from '../stand-ins/handle';
import type { Observability } from './types';

export const observability: Observability = {
  start: async (configuration) => standIns.record('observability.start', configuration),
  enableSessionReplay: async () => standIns.record('observability.enableSessionReplay'),
  trackNavigation: () => standIns.record('observability.trackNavigation'),
  addAction: (name, attributes) => standIns.record('observability.addAction', name, attributes),
  setUser: (user) => standIns.record('observability.setUser', user),
  clearUser: () => standIns.record('observability.clearUser'),
};

export const Unmasked: ComponentType<ViewProps> = View;

export const Hidden: ComponentType<ViewProps> = View;
