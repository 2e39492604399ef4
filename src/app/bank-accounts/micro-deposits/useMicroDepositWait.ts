import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { LinkedBank } from '../linking/storedTransfer';
import { useSelectedBank, type BankFacts } from '../linking/useSelectedBank';

const POLL_EVERY_MS = 500;
const GIVE_UP_AFTER_MS = 30_000;

/** What the backend answered when it took the numbers. It may not have made the bank account yet. */
export interface AcceptedLink {
  trustlineId: string;
  bank: LinkedBank | null;
}

interface Outcomes {
  /** The deposits are on their way, or the backend is taking too long to say otherwise. */
  onPending: (bank: LinkedBank | null) => void;
  onIssue: () => void;
}

function showsLink(facts: BankFacts, { trustlineId, bank }: AcceptedLink) {
  return facts.achTrustlineId === trustlineId && (!bank || facts.achBankAccountId === bank.id);
}

/** Asks after an accepted link, while the screen is shown, until it is clear what became of it. */
export function useMicroDepositWait(link: AcceptedLink | null, outcomes: Outcomes) {
  const { reloadBank } = useSelectedBank();
  const isFocused = useIsFocused();
  const onPending = useEffectEvent(outcomes.onPending);
  const onIssue = useEffectEvent(outcomes.onIssue);

  useEffect(() => {
    if (!link || !isFocused) return;
    let isOver = false;

    function stop() {
      isOver = true;
      clearInterval(polling);
      clearTimeout(deadline);
    }

    // Only answers to these requests count. Older ones still show the bank that is being replaced.
    const check = async () => {
      const facts = await reloadBank();
      if (isOver || !facts?.achBankAccountId || !showsLink(facts, link)) return;

      if (facts.isMicroDepositPending) {
        stop();
        onPending({ id: facts.achBankAccountId, descriptiveName: facts.achDescriptiveName });
      } else if (facts.hasBankAccountIssue) {
        stop();
        onIssue();
      }
    };

    const polling = setInterval(() => void check(), POLL_EVERY_MS);
    const deadline = setTimeout(() => {
      stop();
      onPending(link.bank);
    }, GIVE_UP_AFTER_MS);
    void check();

    return stop;
  }, [link, isFocused, reloadBank]);
}
