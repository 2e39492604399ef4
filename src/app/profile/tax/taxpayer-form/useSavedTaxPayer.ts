import { useState } from 'react';
import type { TaxPayerAttributes } from '@/app/api/generated/types';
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
  const { taxPayer, taxPayerFailed, loading, refetchTaxPayer, createTaxPayer, updateTaxPayer } =
    useTaxInformation();
  const { submit } = useSubmitGuard({ repeatable: true });
  const [lastSave, setLastSave] = useState<{ payer: TaxPayer | null; values: TaxPayerValues }>();

  const payer = lastSave?.payer ?? taxPayer ?? params.taxPayer ?? null;

  // A failed load does not mean that there is none, so nothing is created until one has answered.
  async function reloadTaxPayer() {
    const answer = await refetchTaxPayer();
    if (!answer) throw new RequestFailure('other');
    return answer.taxPayer;
  }

  async function send(attributes: TaxPayerAttributes): Promise<{ taxPayer: TaxPayer | null }> {
    const existing = payer ?? (taxPayerFailed ? await reloadTaxPayer() : null);
    if (existing) {
      const taxPayerId = Number(existing.id);
      return updateTaxPayer({ input: { taxPayerId, taxPayerInput: attributes, lazy: true } });
    }
    if (!accountUnsecureId) {
      const text = parseAndLogError('tax information accountUnsecureId is null');
      throw new RequestFailure('other', { text });
    }
    return createTaxPayer({ input: { taxPayerAttributes: attributes } });
  }

  const save = (values: TaxPayerValues) =>
    submit(() => send(taxPayerAttributes(values, payer)), {
      onSuccess(result) {
        setLastSave({ payer: result.taxPayer ?? payer, values });
        enqueueSnackbar({ type: SnackbarType.Success, body: strings.SETTINGS.SAVE_SUCCESS });
      },
      async onFailure({ kind, text, handled }) {
        if (handled) return;
        navigation.navigate(Navigation.Error, { message: text });
        // Perhaps only the answer was lost, and the next save would create a second tax payer.
        if (!payer && kind === 'transport') await refetchTaxPayer();
      },
    });

  return { payer, savedValues: lastSave?.values ?? startingValues(payer, user), loading, save };
}
