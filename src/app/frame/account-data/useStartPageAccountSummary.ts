import { useState } from 'react';
import { StartPageAccountSummaryDocument } from '@/app/api/generated/operations';
import type { StartPageAccountSummary } from '@/app/api/records';
import { useRequestDate } from '../client/RequestDateProvider';
import { failureText } from '../requests/failureText';
import { useApiQuery } from '../requests/useApiQuery';

interface HeldSummary {
  accountSecureId?: string | null;
  summary: StartPageAccountSummary | null;
  /** When the accrued interest last changed. */
  date: Date | null;
}

/** The dashboard figures of one account. */
export function useStartPageAccountSummary({
  accountSecureId,
}: {
  accountSecureId?: string | null;
}) {
  const { startPageAccountSummaryRequestDate: lastAnswerDate } = useRequestDate();
  const [held, setHeld] = useState<HeldSummary>({ summary: null, date: lastAnswerDate });
  const [error, setError] = useState<string | null>(null);

  const { data, loading, failed, refetch } = useApiQuery(StartPageAccountSummaryDocument, {
    variables: { accountSecureId: accountSecureId ?? '' },
    skip: !accountSecureId,
    onData: () => setError(null),
    onFailure: (failure) => setError(failureText(failure)),
  });

  const summary = held.accountSecureId === accountSecureId ? held.summary : null;
  const answered = data?.startPageAccountSummary;
  if (answered && answered !== summary) {
    const isSameInterest =
      answered.expectedAccruedInterestCents === summary?.expectedAccruedInterestCents;
    setHeld({
      accountSecureId,
      summary: answered,
      date: isSameInterest ? held.date : lastAnswerDate,
    });
  }

  return {
    /** The last one answered. While `failed`, its figures may be out of date. */
    startPageAccountSummary: summary,
    startPageAccountSummaryRequestDate: held.date,
    loading,
    failed,
    error,
    setError,
    refetchStartPageAccountSummary: refetch,
  };
}
