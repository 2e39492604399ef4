import { useEffect, useRef } from 'react';

/**
 * For work that says who the user is, here or in an outside service. It can outlast the screen that
 * began it, and somebody else may have come by then. What awaits it does not go on.
 *
 *     const { jwt } = await untilLeft(verifyMfaAttempt(code));
 *     setUserJwt(jwt);
 */
export function useUntilLeft() {
  const isHere = useRef(true);

  useEffect(() => {
    isHere.current = true;
    return () => {
      isHere.current = false;
    };
  }, []);

  return <Result>(work: Promise<Result>) =>
    new Promise<Result>((resolve, reject) => {
      work.then(
        (result) => isHere.current && resolve(result),
        (failure: unknown) => isHere.current && reject(failure),
      );
    });
}
