import { format } from 'node:util';

const LEVELS = ['log', 'info', 'warn', 'error'] as const;
const printers = { ...console };

/** Leaves out of this test's output the logs that it provokes. Any other is still printed. */
export function allowLogs(...texts: string[]) {
  for (const level of LEVELS) {
    const print = console[level];
    console[level] = (...parts: unknown[]) => {
      const line = format(...parts);
      if (!texts.some((text) => line.includes(text))) print(...parts);
    };
  }
}

afterEach(() => Object.assign(console, printers));
