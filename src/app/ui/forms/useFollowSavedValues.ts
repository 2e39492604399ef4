import { useEffect, useEffectEvent, useRef } from 'react';
import { useFormState, type FieldValues, type Path, type UseFormReturn } from 'react-hook-form';

// The form holds a copy of a value that is an object.
const isSame = (a: unknown, b: unknown) => JSON.stringify(a) === JSON.stringify(b);

/**
 * Newer saved values set every field that the user has not edited. The fields of `whole` make up one
 * value, such as an address: once one of them is edited, none follows.
 */
export function useFollowSavedValues<Values extends FieldValues>(
  form: Pick<UseFormReturn<Values>, 'control' | 'getValues' | 'setValue' | 'subscribe' | 'trigger'>,
  savedValues: Values,
  whole: readonly Path<Values>[] = [],
) {
  const { control, getValues, setValue, subscribe, trigger } = form;
  const { isSubmitted } = useFormState({ control });
  const lastSaved = useRef(savedValues);
  // A field that was typed back to its old value may undo a save that had no answer.
  const edited = useRef(new Set<string>());

  useEffect(() => {
    if (!isSubmitted) return;
    return subscribe({
      formState: { values: true },
      callback({ name, type }) {
        if (name && type === 'change') edited.current.add(name);
      },
    });
  }, [isSubmitted, subscribe]);

  const follow = useEffectEvent(() => {
    const earlier = lastSaved.current;
    lastSaved.current = savedValues;
    const fields = Object.keys(savedValues) as Path<Values>[];
    const changed = fields.filter((field) => !isSame(savedValues[field], earlier[field]));
    if (changed.length === 0) return;

    const isEdited = (field: Path<Values>) =>
      edited.current.has(field) || !isSame(getValues(field), earlier[field]);
    const isWholeEdited = whole.some(isEdited);
    for (const field of changed) {
      const isKept = whole.includes(field) ? isWholeEdited : isEdited(field);
      if (!isKept) setValue(field, savedValues[field]);
    }
    if (fields.every((field) => isSame(getValues(field), savedValues[field]))) {
      edited.current.clear();
    }
    void trigger();
  });
  useEffect(() => follow(), [savedValues]);
}
