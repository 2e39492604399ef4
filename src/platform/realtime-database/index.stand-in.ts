import { standIns } from '../stand-ins/handle';
import type { RealtimeDatabase } from './types';

export const realtimeDatabase: RealtimeDatabase = {
  watch(source, listener) {
    standIns.record('realtimeDatabase.watch', source);
    const deliver = () =>
      listener({ version: { values: { minimumBuildNumber: standIns.get('minimumBuildNumber') } } });

    deliver();
    return standIns.watch('minimumBuildNumber', deliver);
  },
};
