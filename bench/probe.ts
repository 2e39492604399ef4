/** What shows that a screen is there: an element within reach, and a pattern that its text matches. */
export interface Sight {
  selector: string;
  text?: string;
}

export const byTestId = (id: string, text?: RegExp): Sight => ({
  selector: `[data-testid="${id}"]`,
  text: text?.source,
});

export const byRole = (role: string, text: RegExp): Sight => ({
  selector: `[role="${role}"]`,
  text: text.source,
});

interface Probe {
  /** From the start of the navigation to the frame that showed the first sight. */
  startMs?: Promise<number>;
  /** From the release of the latest press to the frame that showed its sight. */
  pressMs?: Promise<number>;
  timeNextPress(sight: Sight): void;
  /** Resolves once the page has stopped changing, as a person would wait before the next press. */
  stillness(): Promise<void>;
}

declare global {
  var probe: Probe;
  var reactCommits: number;
}

/** Runs in the page, before the app, so that no time includes a round trip to the driver. */
export function installProbe(firstSight?: Sight) {
  const STILL_MS = 250;
  // A caret or a spinner never stops.
  const LONGEST_WAIT_MS = 2000;
  const GIVE_UP_MS = 30_000;

  const isInView = ({ selector, text = '' }: Sight) =>
    [...document.querySelectorAll(selector)].some(
      (element) =>
        !element.closest('[aria-hidden="true"], [inert]') &&
        new RegExp(text).test(element.textContent),
    );

  function watch(onChange: () => void) {
    const observer = new MutationObserver(onChange);
    const everything = { subtree: true, childList: true, attributes: true, characterData: true };
    observer.observe(document, everything);
    return observer;
  }

  /** A message posted from a frame's callback arrives after that frame is laid out and painted. */
  function afterNextFrame(report: (time: number) => void) {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = () => report(performance.now());
    requestAnimationFrame(() => port2.postMessage(null));
  }

  const timeOf = (sight: Sight) =>
    new Promise<number>((resolve, reject) => {
      const timer = setTimeout(() => reject(Error(`Never saw ${sight.selector}`)), GIVE_UP_MS);
      const observer = watch(() => {
        if (!isInView(sight)) return;
        observer.disconnect();
        clearTimeout(timer);
        afterNextFrame(resolve);
      });
    });

  globalThis.probe = {
    startMs: firstSight && timeOf(firstSight),

    timeNextPress(sight) {
      if (isInView(sight)) throw new Error(`${sight.selector} is there before the press.`);
      let releasedAt = NaN;
      const once = { capture: true, once: true };
      addEventListener('pointerup', (event) => (releasedAt = event.timeStamp), once);
      probe.pressMs = timeOf(sight).then((drawnAt) => drawnAt - releasedAt);
    },

    async stillness() {
      const deadline = performance.now() + LONGEST_WAIT_MS;
      let hasChanged = true;
      const observer = watch(() => (hasChanged = true));
      while (hasChanged && performance.now() < deadline) {
        hasChanged = false;
        await new Promise((resolve) => setTimeout(resolve, STILL_MS));
      }
      observer.disconnect();
    },
  };
}

/** Runs in the page, before the app. React tells its developer tools of every commit. */
export function installCommitCounter() {
  globalThis.reactCommits = 0;
  Object.assign(globalThis, {
    __REACT_DEVTOOLS_GLOBAL_HOOK__: {
      supportsFiber: true,
      inject: () => 1,
      onCommitFiberRoot: () => (globalThis.reactCommits += 1),
    },
  });
}
