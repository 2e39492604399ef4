import { useState } from 'react';

/** Keeps the refresh indicator until whatever a pull has started is over. */
export function usePull(refresh: (() => unknown) | undefined) {
  const [refreshing, setRefreshing] = useState(false);

  function onRefresh() {
    setRefreshing(true);
    void new Promise((resolve) => resolve(refresh?.()))
      // A failed load is the screen's to show, from its query's state. Here it only ends the wait.
      .catch(() => undefined)
      .then(() => setRefreshing(false));
  }

  return { refreshing, onRefresh };
}
