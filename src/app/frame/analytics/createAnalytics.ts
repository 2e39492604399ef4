import { AccountTypeName, type AnalyticsEvent } from '@/app/vocabulary';
import { analytics } from '@/platform/analytics';
import type { AnalyticsParams } from '@/platform/analytics/types';
import { observability } from '@/platform/observability';
import type { FeatureFlagContextValue } from '../flags/createFlagService';

interface EventOptions {
  params?: AnalyticsParams;
}

type Metrics = Pick<FeatureFlagContextValue, 'trackMetric' | 'trackNumericMetric'>;

const LONGEST_FIREBASE_EVENT_NAME = 40;

const SESSION_EVENTS: Partial<Record<AccountTypeName, string>> = {
  [AccountTypeName.InvestorAuto]: 'autoInvestorAccountSession',
  [AccountTypeName.InvestorIra]: 'iraInvestorAccountSession',
  [AccountTypeName.InvestorCrypto]: 'cryptoInvestorAccountSession',
  [AccountTypeName.InvestorZaziv]: 'zazivInvestorAccountSession',
  [AccountTypeName.Borrower]: 'borrowerAccountSession',
  [AccountTypeName.Investor]: 'investorAccountSession',
};

function warnOfLongName(name: string) {
  if (name.length <= LONGEST_FIREBASE_EVENT_NAME) return;
  console.info(
    [
      'Event name is too long for Firebase and will not be sent.',
      `Event name: ${name}. `,
      'This is a development only warning.',
    ].join(`\n${' '.repeat(12)}`),
  );
}

/** None of these calls ever fails: reporting must not interrupt the user. */
export function createAnalytics(metrics: Metrics, isDevelopmentBuild: boolean) {
  async function sendEvent(name: AnalyticsEvent, options?: EventOptions) {
    const params = options?.params;
    try {
      const dollars = params?.amountDollars;
      if (typeof dollars === 'number') metrics.trackNumericMetric(name, dollars);
      else metrics.trackMetric(name);

      if (isDevelopmentBuild) return warnOfLongName(name);
      await analytics.logEvent(name, params);
      observability.addAction(name, params && { options });
    } catch (error) {
      console.log('Analytics Error', error);
    }
  }

  function sendMonetaryEvent(name: AnalyticsEvent, amountCents: number, options?: EventOptions) {
    const amountDollars = amountCents / 100;
    const money = { amountCents, amountDollars, value: amountDollars, currency: 'USD' };
    void sendEvent(name, { params: { ...money, ...options?.params } });
  }

  async function logSession(name: string) {
    if (isDevelopmentBuild) return;
    try {
      await analytics.logEvent(name);
    } catch (error) {
      console.log('Analytics Session Logging Error', error);
    }
  }

  async function sessionEvent(type: AccountTypeName | null | undefined) {
    if (type) await logSession(SESSION_EVENTS[type] ?? 'unsupportedAccountTypeSession');
  }

  function autoInvestorSessionEvent(isOnboarding: boolean, hasCorbelAccount: boolean) {
    return logSession(
      isOnboarding || hasCorbelAccount
        ? 'autoInvestorCorbelAccountSession'
        : 'autoInvestorLROAccountSession',
    );
  }

  return { sendEvent, sendMonetaryEvent, sessionEvent, autoInvestorSessionEvent };
}
