import { useEffect, useEffectEvent, useRef } from 'react';
import type { FieldValues, Path, UseFormReturn } from 'react-hook-form';

// The form holds a copy of a value that is an object.
const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

interface FollowOptions<Values extends FieldValues> {
  /** The fields that make up one value, such as an address: once one of them is edited, none follows. */
  whole?: readonly Path<Values>[];
  /** A save or a reload is out, or had no answer, so nobody knows what is saved. */
  isInDoubt?: boolean;
}

/** Newer saved values set every field that the user has not edited. */
export function useFollowSavedValues<Values extends FieldValues>(
  form: Pick<UseFormReturn<Values>, 'getValues' | 'setValue' | 'subscribe' | 'trigger'>,
  savedValues: Values,
  { whole = [], isInDoubt = false }: FollowOptions<Values> = {},
) {
  const { getValues, setValue, subscribe, trigger } = form;
  const lastSaved = useRef(savedValues);
  // What is typed back to the last known value may take back that save, and so is an edit too.
  const typedInDoubt = useRef(new Set<string>());

  useEffect(() => {
    if (!isInDoubt) return;
    return subscribe({
      formState: { values: true },
      callback({ name, type }) {
        if (name && type === 'change') typedInDoubt.current.add(name);
      },
    });
  }, [isInDoubt, subscribe]);

  const follow = useEffectEvent(() => {
    const earlier = lastSaved.current;
    lastSaved.current = savedValues;
    const fields = Object.keys(savedValues) as Path<Values>[];
    const changed = fields.filter((field) => !isSame(savedValues[field], earlier[field]));
    if (changed.length === 0) return;

    const isEdited = (field: Path<Values>) =>
      typedInDoubt.current.has(field) || !isSame(getValues(field), earlier[field]);
    const isWholeEdited = whole.some(isEdited);
    for (const field of changed) {
      const isKept = whole.includes(field) ? isWholeEdited : isEdited(field);
      if (!isKept) setValue(field, savedValues[field]);
    }
    void trigger();
  });
  useEffect(() => follow(), [savedValues]);
  useEffect(() => {
    if (!isInDoubt) typedInDoubt.current.clear();
  }, [isInDoubt]);
}
