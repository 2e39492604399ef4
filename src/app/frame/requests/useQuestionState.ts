import { useState } from 'react';

/**
 * State that belongs to one question. When `question` changes it starts afresh in that very render,
 * and the updates that were made for the question before no longer count.
 */
export function useQuestionState<State>(question: string | null, initial: () => State) {
  const [held, setHeld] = useState(() => ({ question, state: initial() }));
  const current = held.question === question ? held : { question, state: initial() };
  if (current !== held) setHeld(current);

  function update(change: (state: State) => Partial<State>) {
    setHeld((last) =>
      last.question === question
        ? { question, state: { ...last.state, ...change(last.state) } }
        : last,
    );
  }

  return [current.state, update] as const;
}
