import { AnalyticsEvent } from '@/app/vocabulary';
import { standIns } from '@/platform/stand-ins/handle';
import { allowLogs } from '@/testing/allowLogs';
import { createAnalytics } from './createAnalytics';

const event = AnalyticsEvent.ShareSheetOpen;

function setUp({ isDevelopmentBuild = false } = {}) {
  const metrics = { trackMetric: jest.fn(), trackNumericMetric: jest.fn() };
  return { ...metrics, ...createAnalytics(metrics, isDevelopmentBuild) };
}

it('records only the metric in a development build', async () => {
  const { sendEvent, sessionEvent, trackMetric } = setUp({ isDevelopmentBuild: true });
  await sendEvent(event, { params: { amountDollars: '2.50' } });
  await sessionEvent('INVESTOR');

  expect(trackMetric.mock.calls).toEqual([[event]]);
  expect(standIns.calls).toEqual([]);
});

it('sends an amount in cents and dollars, under the caller’s own parameters', () => {
  const { sendMonetaryEvent, trackNumericMetric } = setUp();
  sendMonetaryEvent(event, 250, { params: { value: 1 } });

  expect(trackNumericMetric).toHaveBeenCalledWith(event, 2.5);
  expect(standIns.callsTo('analytics.logEvent')).toEqual([
    [event, { amountCents: 250, amountDollars: 2.5, value: 1, currency: 'USD' }],
  ]);
});

it('adds the observability action only after analytics took the event, and never fails', async () => {
  allowLogs('Analytics Error');
  const { sendEvent } = setUp();
  await sendEvent(event, { params: { a: 1 } });
  standIns.set({ failingCalls: ['analytics.logEvent'] });
  await sendEvent(event);

  expect(standIns.callsTo('observability.addAction')).toEqual([
    [event, { options: { params: { a: 1 } } }],
  ]);
});

it('names account sessions by the kind of account', async () => {
  const { sessionEvent, autoInvestorSessionEvent } = setUp();
  await sessionEvent(null);
  await sessionEvent('INVESTOR_CRYPTO');
  await sessionEvent('BROKER');
  await autoInvestorSessionEvent(true, false);
  await autoInvestorSessionEvent(false, false);

  expect(standIns.callsTo('analytics.logEvent').map(([name]) => name)).toEqual([
    'cryptoInvestorAccountSession',
    'unsupportedAccountTypeSession',
    'autoInvestorCorbelAccountSession',
    'autoInvestorLROAccountSession',
  ]);
});
