import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm, useWatch, type Resolver } from 'react-hook-form';
import { useFollowSavedValues } from '@/app/ui/forms/useFollowSavedValues';
import { taxPayerSchema } from './taxPayerSchema';
import type { TaxInformationField, TaxPayerValues } from './taxPayerValues';
import { useSavedTaxPayer } from './useSavedTaxPayer';

const ADDRESS = ['address1', 'address2', 'city', 'state', 'zipCode'] as const;

export type TaxPayerForm = ReturnType<typeof useTaxPayerForm>;

export function useTaxPayerForm() {
  const { payer, savedValues, isInDoubt, saving, loading, loadError, reload, save } =
    useSavedTaxPayer();
  const schema = taxPayerSchema(payer);

  const form = useForm<TaxPayerValues>({
    // The schema's type is one shape for each filing type; the form holds their common one.
    resolver: zodResolver(schema) as Resolver<TaxPayerValues>,
    mode: 'all',
    defaultValues: savedValues,
  });
  const { control, handleSubmit, setFocus, trigger } = form;
  useFollowSavedValues(form, savedValues, { whole: ADDRESS, isInDoubt });
  const values = useWatch({ control });
  const fields = Object.keys(savedValues) as TaxInformationField[];
  const hasUnsavedChanges = fields.some((field) => values[field] !== savedValues[field]);

  // By itself the form checks only the field that changed, but the filing type rules over others.
  useEffect(() => {
    if (hasUnsavedChanges) void trigger();
  }, [hasUnsavedChanges, values.filingType, trigger]);

  return {
    control,
    setFocus,
    payer,
    saving,
    loading,
    loadError,
    reload,
    filingType: values.filingType,
    hasUnsavedChanges,
    hasErrors: !schema.safeParse(values).success,
    submit() {
      if (hasUnsavedChanges && !loading) void handleSubmit(save)();
    },
  };
}
