import { useEffect, useEffectEvent, useState } from 'react';

/**
 * Delays the report of a choice until its list has left the screen. An open list holds the focus,
 * so a handler could not move it on to the next field.
 */
export function useReportAfterClose<Choice>(onChoice: (choice: Choice) => void) {
  const [latest, setLatest] = useState<{ choice: Choice }>();
  const report = useEffectEvent(onChoice);

  useEffect(() => {
    if (latest) report(latest.choice);
  }, [latest]);

  return (choice: Choice) => setLatest({ choice });
}
