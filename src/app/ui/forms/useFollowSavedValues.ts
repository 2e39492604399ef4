import { useEffect, useRef } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

/**
 * Newer saved values set every field that the user has not edited. The form's own `keepDirtyValues`
 * would go on counting a field as edited once it is saved.
 */
export function useFollowSavedValues<Values extends FieldValues>(
  {
    getValues,
    setValue,
    trigger,
  }: Pick<UseFormReturn<Values>, 'getValues' | 'setValue' | 'trigger'>,
  savedValues: Values,
) {
  const lastSaved = useRef(savedValues);

  useEffect(() => {
    const earlier = lastSaved.current;
    lastSaved.current = savedValues;
    const fields = Object.keys(savedValues) as Path<Values>[];
    const changed = fields.filter((field) => savedValues[field] !== earlier[field]);

    for (const field of changed) {
      if (getValues(field) === earlier[field]) setValue(field, savedValues[field]);
    }
    if (changed.length > 0) void trigger();
  }, [savedValues, getValues, setValue, trigger]);
}
