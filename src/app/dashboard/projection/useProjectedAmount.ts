import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { formatCents } from '@/app/ui/format/formatCents';
import { useTimeout } from '@/app/ui/timing/useTimeout';
import { AppConstants, formatString, strings } from '@/app/vocabulary';

const FIRST_ENTRY = { cents: 100_000 };
const SMALLEST_CENTS = AppConstants.MINIMUM_RECURRING_TRANSFER_CENTS;
const LARGEST_CENTS = AppConstants.MAXIMUM_DWOLLA_TRANSFER_AMOUNT_CENTS;
const CHART_DELAY_MS = 1000;
const RECHECK_DELAY_MS = 500;

function amountError(cents: number) {
  if (cents < SMALLEST_CENTS) return strings.RECURRING_TRANSFERS.VALIDATION_GREATER_THAN_AMT;
  if (cents <= LARGEST_CENTS) return undefined;
  const largest = formatCents(LARGEST_CENTS);
  return formatString(strings.ERROR.EXCEED_MAXIMUM_DEPOSIT, largest);
}

/** The amount as typed, and as the chart shows it once the typing has paused. */
export function useProjectedAmount() {
  const isFocused = useIsFocused();
  // Each keystroke is a new entry, so the wait restarts even when the amount comes out the same.
  const [typed, setTyped] = useState(FIRST_ENTRY);
  const [charted, setCharted] = useState(FIRST_ENTRY);
  const [error, setError] = useState<string>();

  useTimeout(() => setCharted(typed), CHART_DELAY_MS, typed);
  useTimeout(() => setError(amountError(typed.cents)), error ? RECHECK_DELAY_MS : null, typed);

  return {
    amountCents: typed.cents,
    chartAmountCents: charted.cents,
    isChartBehind: typed !== charted,
    error,
    setAmountCents(cents: number) {
      if (isFocused) setTyped({ cents });
    },
    /** Shows what is wrong with the amount, if anything, and tells whether it will do. */
    validate() {
      const found = amountError(typed.cents);
      setError(found);
      return !found;
    },
  };
}
