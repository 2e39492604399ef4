import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useFollowSavedValues } from '@/app/ui/forms/useFollowSavedValues';
import { ADDRESS, profileSchema, type ProfileValues } from './profileForm';

export function useProfileForm(savedValues: ProfileValues, isInDoubt: boolean) {
  const form = useForm({
    resolver: zodResolver(profileSchema),
    defaultValues: savedValues,
    mode: 'all',
  });
  const { accountsInDoubt } = useAccounts();
  const { trigger } = form;
  useFollowSavedValues(form, savedValues, {
    whole: ADDRESS,
    isInDoubt: isInDoubt || accountsInDoubt,
  });

  // An incomplete address on file shows its errors at once.
  useEffect(() => void trigger(), [trigger]);

  return form;
}
