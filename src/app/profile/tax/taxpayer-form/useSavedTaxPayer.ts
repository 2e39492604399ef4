import { useState } from 'react';
import type { TaxPayerAttributes } from '@/app/api/generated/operations';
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

/** The latest that is known of the tax payer, and the way to create or update it. */
export function useSavedTaxPayer() {
  const params = useRouteParams(Navigation.TaxInformation);
  const navigation = useAppNavigation();
  const { enqueueSnackbar } = useOverlay();
  const { parseAndLogError } = useParseError();
  const { user, accountUnsecureId } = useAccounts();
  const {
    taxPayer,
    isTaxPayerKnown,
    isTaxPayerInDoubt,
    taxPayerError,
    loading,
    refetchTaxPayer,
    createTaxPayer,
    updateTaxPayer,
  } = useTaxInformation();
  const { submit } = useSubmitGuard({ repeatable: true });
  const [save, setSave] = useState<{ payer: TaxPayer; values: TaxPayerValues; known: unknown }>();
  // It holds until the backend next tells of the tax payer.
  const lastSave = save?.known === taxPayer ? save : undefined;

  const payer = lastSave?.payer ?? (isTaxPayerKnown ? taxPayer : (params.taxPayer ?? null));

  async function send(attributes: TaxPayerAttributes): Promise<{ taxPayer: TaxPayer | null }> {
    if (payer) {
      const taxPayerId = Number(payer.id);
      return updateTaxPayer({ input: { taxPayerId, taxPayerInput: attributes, lazy: true } });
    }
    if (!accountUnsecureId) {
      const text = parseAndLogError('tax information accountUnsecureId is null');
      throw new RequestFailure('other', { text });
    }
    return createTaxPayer({ input: { taxPayerAttributes: attributes } });
  }

  /**
   * After a failed load, or a save without an answer, the form stands on a guess. A tax payer that
   * differs from it is shown first.
   */
  async function isFormUpToDate() {
    if (isTaxPayerKnown && !isTaxPayerInDoubt) return true;
    const answer = await refetchTaxPayer();
    if (!answer) throw new RequestFailure('other');
    return JSON.stringify(answer.taxPayer) === JSON.stringify(payer);
  }

  const submitValues = (values: TaxPayerValues) =>
    submit(async () => (await isFormUpToDate()) && send(taxPayerAttributes(values, payer)), {
      async onSuccess(result) {
        if (!result) return;
        enqueueSnackbar({ type: SnackbarType.Success, body: strings.SETTINGS.SAVE_SUCCESS });
        const saved = result.taxPayer ?? payer ?? (await refetchTaxPayer())?.taxPayer;
        if (saved) setSave({ payer: saved, values, known: taxPayer });
      },
      onFailure({ text, handled }) {
        if (!handled) navigation.navigate(Navigation.Error, { message: text });
      },
    });

  return {
    payer,
    savedValues: lastSave?.values ?? startingValues(payer, user),
    loading,
    loadError: taxPayerError,
    reload: refetchTaxPayer,
    save: submitValues,
  };
}
