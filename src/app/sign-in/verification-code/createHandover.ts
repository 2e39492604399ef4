import { useEffect, useState } from 'react';

/** Carries secrets to the screen that is about to open. Route params would show up in reports. */
export function createHandover<Secrets>() {
  let waiting: Secrets | undefined;

  function leave(secrets: Secrets | undefined) {
    waiting = secrets;
  }

  const read = () => waiting;

  /** From here on the secrets live in the screen's state alone, and end with it. */
  function useReceived() {
    'use no memo'; // React Compiler would lift the effect's function out of reach of `leave`.
    const [secrets] = useState(read);
    useEffect(() => leave(undefined), []);
    return secrets;
  }

  return { leave, useReceived };
}
