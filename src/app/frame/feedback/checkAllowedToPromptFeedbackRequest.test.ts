import { checkAllowedToPromptFeedbackRequest } from './checkAllowedToPromptFeedbackRequest';

const onDay = (day: string) => ({ updatedAt: `${day}T12:00:00` });
const transfers = (count: number) => ({
  fundsTransferList: { fundsTransfers: Array(count).fill({}) },
});

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-15T12:00:00') }));
afterEach(() => jest.useRealTimers());

it.each([
  ['never asked', null, null, transfers(2), true],
  ['asked three months ago', null, onDay('2026-03-15'), transfers(2), true],
  ['asked a day later than that', null, onDay('2026-03-16'), transfers(2), false],
  ['opted out', onDay('2020-01-01'), null, transfers(2), false],
  ['one transfer', null, null, transfers(1), false],
  ['no list', null, null, undefined, true],
])('%s', (_name, optOut, lastSeen, list, expected) => {
  expect(checkAllowedToPromptFeedbackRequest(optOut, lastSeen, list)).toBe(expected);
});

it('logs every refusal, not only the first', () => {
  const reporter = { log: jest.fn() };
  const yesterday = onDay('2026-06-14');
  checkAllowedToPromptFeedbackRequest(yesterday, yesterday, transfers(0), reporter);
  expect(reporter.log).toHaveBeenCalledTimes(3);
});
