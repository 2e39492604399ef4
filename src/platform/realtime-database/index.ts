import { getApp } from '@react-native-firebase/app';
import { getDatabase, onValue, ref } from '@react-native-firebase/database';
import type { RealtimeDatabase } from './types';

function warn(failure: unknown) {
  console.warn('The realtime database cannot be read', failure);
}

export const realtimeDatabase: RealtimeDatabase = {
  watch({ databaseUrl, path }, listener) {
    try {
      const record = ref(getDatabase(getApp(), databaseUrl), path);
      return onValue(record, (snapshot) => listener(snapshot.val()), warn);
    } catch (failure) {
      warn(failure);
      return () => undefined;
    }
  },
};
