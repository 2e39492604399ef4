import { useDeferredValue, useEffect, useState } from 'react';
import { errorReporter } from '@/platform/error-reporting';

type Scorer = (password: string) => 0 | 1 | 2 | 3 | 4;

const loadScorer = (): Promise<Scorer> => import('./scorePassword').then((m) => m.scorePassword);

/** A password's strength from 0 to 4. It is 0 until the dictionary, which is large, has loaded. */
export function usePasswordScore(password: string) {
  const [score, setScore] = useState<Scorer>();
  const settledPassword = useDeferredValue(password);

  useEffect(() => {
    loadScorer().then(
      (scorer) => setScore(() => scorer),
      (failure: unknown) => errorReporter.error(failure),
    );
  }, []);

  return score && settledPassword ? score(settledPassword) : 0;
}
