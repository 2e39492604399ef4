import { useState } from 'react';
import type { TaxPayer } from '@/app/api/records';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { Navigation, SnackbarType, strings } from '@/app/vocabulary';
import { useTaxInformation } from '../useTaxInformation';
import { startingValues, taxPayerAttributes, type TaxPayerValues } from './taxPayerValues';

interface Accepted {
  answer: TaxPayer | null;
  payer?: TaxPayer;
  values?: TaxPayerValues;
}

/** The latest that is known of the tax payer, and the way to create or update it. */
export function useSavedTaxPayer() {
  const params = useRouteParams(Navigation.TaxInformation);
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { parseAndLogError } = useParseError();
  const { user, accountUnsecureId, accountsInDoubt, untilCarriedOut } = useAccounts();
  const {
    taxPayer,
    isTaxPayerKnown,
    taxPayerError,
    loading,
    refetchTaxPayer,
    createTaxPayer,
    updateTaxPayer,
  } = useTaxInformation();
  const { submit, busy } = useSubmitGuard({ repeatable: true });
  // What was saved holds until the backend next tells of the tax payer.
  const [accepted, setAccepted] = useState<Accepted>({ answer: taxPayer });
  if (accepted.answer !== taxPayer) setAccepted({ answer: taxPayer });

  const payer = accepted.payer ?? (isTaxPayerKnown ? taxPayer : (params.taxPayer ?? null));

  /** An earlier save may have created the tax payer although it had no answer. */
  async function latestPayer() {
    if (payer && isTaxPayerKnown) return payer;
    await untilCarriedOut();
    const answer = await refetchTaxPayer();
    if (!answer) throw new RequestFailure('other');
    return answer.taxPayer;
  }

  async function send(values: TaxPayerValues): Promise<{ taxPayer: TaxPayer | null } | undefined> {
    const latest = await latestPayer();
    // After a failed load the form stands on a guess. What differs from it is shown first.
    if (!isTaxPayerKnown && JSON.stringify(latest) !== JSON.stringify(payer)) return undefined;

    const attributes = taxPayerAttributes(values, latest);
    if (latest) {
      const taxPayerId = Number(latest.id);
      return updateTaxPayer({ input: { taxPayerId, taxPayerInput: attributes, lazy: true } });
    }
    if (!accountUnsecureId) {
      const text = parseAndLogError('tax information accountUnsecureId is null');
      throw new RequestFailure('other', { text });
    }
    return createTaxPayer({ input: { taxPayerAttributes: attributes } });
  }

  const save = (values: TaxPayerValues) =>
    submit(() => send(values), {
      async onSuccess(result) {
        if (!result) return;
        enqueueSnackbar({ type: SnackbarType.Success, body: strings.SETTINGS.SAVE_SUCCESS });
        const saved = result.taxPayer ?? payer ?? (await refetchTaxPayer())?.taxPayer;
        if (saved) setAccepted(({ answer }) => ({ answer, payer: saved, values }));
      },
      onFailure({ text, handled }) {
        if (!handled) navigation.navigate(Navigation.Error, { message: text });
      },
    });

  return {
    payer,
    savedValues: accepted.values ?? startingValues(payer, user),
    isInDoubt: busy || accountsInDoubt,
    saving: busy,
    loading: loading || busy,
    loadError: taxPayerError,
    reload: refetchTaxPayer,
    save,
  };
}
