import { useEffect, useState } from 'react';
import { RealtimeDatabaseServer } from '@/app/vocabulary';
import { keyValueStore } from '@/platform/key-value-store';
import { realtimeDatabase } from '@/platform/realtime-database';
import { settings } from '@/platform/settings';
import { readMinimumBuildNumber } from './minimumBuild';

const SERVER_KEY = 'realtimeDatabaseServerKey';

/** Undefined means the database of the app's Firebase configuration. */
function databaseUrlOf(server: string) {
  const urls = new Map<string, string>([
    [RealtimeDatabaseServer.Global, settings.REALTIME_DATABASE_URL_GLOBAL],
    [RealtimeDatabaseServer.Production, settings.REALTIME_DATABASE_URL_PRODUCTION],
    [RealtimeDatabaseServer.Develop, settings.REALTIME_DATABASE_URL_DEVELOP],
    [RealtimeDatabaseServer.Staging, settings.REALTIME_DATABASE_URL_STAGING],
  ]);
  return urls.get(server) || undefined;
}

/** The remote minimum build number, and the database that it is read from. */
export function useRealtimeDatabase() {
  const [server, setServer] = useState<string | null>(null);
  const [minimumBuildNumber, setMinimumBuildNumber] = useState(0);

  useEffect(() => {
    void keyValueStore
      .get(SERVER_KEY)
      .catch(() => null)
      .then((stored) => {
        // A release may find the choice of an earlier beta.
        const chosen = settings.ENV === 'deploy' ? null : stored;
        setServer((held) => held ?? (chosen || RealtimeDatabaseServer.Production));
      });
  }, []);

  useEffect(() => {
    if (!server) return;
    return realtimeDatabase.watch(
      { databaseUrl: databaseUrlOf(server), path: 'investor/' },
      (record) => setMinimumBuildNumber(readMinimumBuildNumber(record)),
    );
  }, [server]);

  function setRealtimeDatabaseServer(next: RealtimeDatabaseServer) {
    keyValueStore
      .set(SERVER_KEY, next)
      .catch((failure: unknown) => console.warn('Unable to store the database server', failure));
    setServer(next);
  }

  return { minimumBuildNumber, realtimeDatabaseServer: server, setRealtimeDatabaseServer };
}
