import { useQuestionState } from '@/app/frame/requests/useQuestionState';
import { ALL_TIME_INDEX, rangeKeyAt } from './ranges';

/** The range that a card shows. A new `initialRange` overrides the user's choice. */
export function useRange(initialRange = ALL_TIME_INDEX) {
  const [{ index }, update] = useQuestionState(String(initialRange), () => ({
    index: initialRange,
  }));

  return {
    index,
    key: rangeKeyAt(index),
    choose: (chosen: number) => update(() => ({ index: chosen })),
  };
}
