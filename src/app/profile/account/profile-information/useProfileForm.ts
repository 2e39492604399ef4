import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useRef } from 'react';
import { useForm } from 'react-hook-form';
import { hasChanges, PROFILE_FIELDS, profileSchema, type ProfileValues } from './profileForm';

/** The form, in which newer saved values set every field that the user has not edited. */
export function useProfileForm(savedValues: ProfileValues) {
  const form = useForm({
    resolver: zodResolver(profileSchema),
    defaultValues: savedValues,
    mode: 'all',
  });
  const { getValues, setValue, trigger } = form;
  const lastSaved = useRef(savedValues);

  // An incomplete address on file shows its errors at once.
  useEffect(() => void trigger(), [trigger]);

  // The form's own `keepDirtyValues` would go on counting a field as edited once it is saved.
  useEffect(() => {
    const earlier = lastSaved.current;
    if (!hasChanges(savedValues, earlier)) return;
    lastSaved.current = savedValues;
    for (const field of PROFILE_FIELDS) {
      if (getValues(field) === earlier[field]) setValue(field, savedValues[field]);
    }
    void trigger();
  }, [savedValues, getValues, setValue, trigger]);

  return form;
}
