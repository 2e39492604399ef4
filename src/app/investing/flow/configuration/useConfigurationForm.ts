import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { intervalDropdownOptions } from '@/app/money-movement/interval-picker/intervalDropdownOptions';
import { newStartDay } from '@/app/money-movement/schedules/scheduleDays';
import { useFundsTransferTargets } from '@/app/money-movement/targets/useFundsTransferTargets';
import { useLeadToBanks } from '@/app/money-movement/targets/useLeadToBanks';
import { useNow } from '@/app/ui/timing/useNow';
import { BankAccountState, strings } from '@/app/vocabulary';
import { fundedAmountError } from '../amountRules';
import { useDraftAmount } from '../useDraftAmount';
import { fundingSources, selectSource } from './fundingSources';

/** What the user has picked on this visit. Only ids are held, so a reload disturbs nothing. */
interface Picks {
  sourceId?: string;
  holdingAccountId?: string;
  interval?: string;
  startOnDate?: string;
}

export function useConfigurationForm(draft: ProductInvestment) {
  const { accounts } = useAccounts();
  const { fundsTransferTargets, lacksBank, ...reads } = useFundsTransferTargets();
  const leadToBanks = useLeadToBanks();
  const [amountCents, setAmountCents] = useDraftAmount(draft.amountCents);
  const [picks, setPicks] = useState<Picks>({});
  const now = useNow();
  const [isTouched, setIsTouched] = useState(false);

  const sources = fundingSources(fundsTransferTargets ?? [], accounts ?? []);
  const source = selectSource(sources, [picks.sourceId, draft.fromTarget?.fromBankAccount?.id]);
  const isOwnAccount = source !== undefined && !source.target.external;
  const holdingTargets = isOwnAccount ? [] : (source?.target.toTargets ?? []);

  const choices = {
    amountCents,
    // Until the sources are known, the remembered one stands.
    ...(fundsTransferTargets && {
      fromTarget: source?.target,
      toTarget:
        holdingTargets.find(({ account }) => account && account.id === picks.holdingAccountId) ??
        holdingTargets[0],
    }),
    interval:
      intervalDropdownOptions.find(({ value }) => value === picks.interval) ??
      intervalDropdownOptions[0],
    startOnDate: newStartDay(picks.startOnDate, now),
  };
  const amountError = fundedAmountError(amountCents, source?.balanceCents);
  // Whoever has chosen an account may still lower the amount to its balance.
  const neededCents = isOwnAccount ? 1 : amountCents;
  const hasFunds = sources.some(({ balanceCents = 0 }) => balanceCents >= neededCents);
  // A broken bank is on offer, but would be refused.
  const isBroken = source?.target.fromBankAccount?.state === BankAccountState.Broken;
  const awaitsBank = isBroken || (lacksBank && !hasFunds);
  const lacksSource = isTouched && fundsTransferTargets && !source;

  return {
    choices,
    sources,
    sourceId: source?.id,
    reads,
    isOwnAccount,
    holdingTargets,
    amountError: isTouched || isOwnAccount ? amountError : undefined,
    sourceError: lacksSource ? strings.INVESTMENT_FLOW.BANK_SELECTION_ERROR : undefined,

    changeAmount(cents: number) {
      setIsTouched(true);
      setAmountCents(cents);
    },
    pick(changes: Picks) {
      setIsTouched(true);
      setPicks((earlier) => ({ ...earlier, ...changes }));
    },
    /** Shows whatever is wrong, and tells whether the choices can be ordered. */
    validate() {
      setIsTouched(true);
      if (awaitsBank) leadToBanks(null);
      return source !== undefined && !awaitsBank && !amountError;
    },
  };
}
