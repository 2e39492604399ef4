import { useEffect, useEffectEvent, useRef } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

// The form holds a copy of a value that is an object.
const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/**
 * Newer saved values set every field that the user has not edited. The fields of `whole` make up one
 * value, such as an address: once one of them is edited, none follows. The form's own
 * `keepDirtyValues` would go on counting a field as edited once it is saved.
 */
export function useFollowSavedValues<Values extends FieldValues>(
  {
    getValues,
    setValue,
    trigger,
  }: Pick<UseFormReturn<Values>, 'getValues' | 'setValue' | 'trigger'>,
  savedValues: Values,
  whole: readonly Path<Values>[] = [],
) {
  const lastSaved = useRef(savedValues);

  const follow = useEffectEvent(() => {
    const earlier = lastSaved.current;
    lastSaved.current = savedValues;
    const isEdited = (field: Path<Values>) => !isSame(getValues(field), earlier[field]);
    const isWholeEdited = whole.some(isEdited);
    const fields = Object.keys(savedValues) as Path<Values>[];
    const changed = fields.filter((field) => !isSame(savedValues[field], earlier[field]));

    for (const field of changed) {
      const isKept = whole.includes(field) ? isWholeEdited : isEdited(field);
      if (!isKept) setValue(field, savedValues[field]);
    }
    if (changed.length > 0) void trigger();
  });
  useEffect(() => follow(), [savedValues]);
}
