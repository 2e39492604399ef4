import { standIns } from '../handle';

interface Question<Choice extends string> {
  title: string;
  message?: string;
  choices: readonly Choice[];
}

interface OpenDialog extends Question<string> {
  choose(index: number): void;
}

let queue: OpenDialog[] = [];
const watchers = new Set<() => void>();

function setQueue(next: OpenDialog[]) {
  queue = next;
  for (const watcher of watchers) watcher();
}

standIns.onReset(() => setQueue([]));

/** Shows a plain dialog in place of a system or vendor screen, with one button for each outcome. */
export function askInDialog<const Choice extends string>(question: Question<Choice>) {
  return new Promise<Choice>((resolve) => {
    const dialog: OpenDialog = {
      ...question,
      choose(index) {
        setQueue(queue.filter((other) => other !== dialog));
        const choice = question.choices[index];
        if (choice !== undefined) resolve(choice);
      },
    };
    setQueue([...queue, dialog]);
  });
}

export const currentDialog = () => queue[0];

export function watchDialogs(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}
