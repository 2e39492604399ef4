import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { keyValueStore } from '@/platform/key-value-store';
import { standIns } from '@/platform/stand-ins/handle';
import { FeatureFlagProvider } from '../flags/FeatureFlagProvider';
import { SignUpProvider } from './SignUpProvider';
import { useSignUpForm } from './useSignUpForm';

function Providers({ children }: PropsWithChildren) {
  return (
    <FeatureFlagProvider>
      <SignUpProvider>{children}</SignUpProvider>
    </FeatureFlagProvider>
  );
}

const start = async () => (await renderHook(useSignUpForm, { wrapper: Providers })).result;

it('survives a restart without the password, and keeps secrets out of plain storage', async () => {
  const form = await start();
  await act(() => {
    form.current.setPassword('secret-password');
    form.current.setSecureToken('secret-token');
    form.current.setAmountCents(10_000);
  });
  expect(form.current.password).toBe('secret-password');
  expect(await keyValueStore.get('signUpForm')).not.toContain('secret');

  const restarted = await start();
  expect(restarted.current).toMatchObject({
    secureToken: 'secret-token',
    projectionAmountCents: 25_937,
  });
  expect(restarted.current.password).toBeUndefined();
});

it('forgets everything on a reset', async () => {
  const form = await start();
  await act(() => form.current.setSecureToken('secret-token'));
  await act(() => form.current.resetForm());

  expect(form.current.skipProjection).toBeUndefined();
  expect(await keyValueStore.get('signUpForm')).toBeNull();
  expect((await start()).current.secureToken).toBeUndefined();
});

it('verifies a phone number only while the flag allows it', async () => {
  const form = await start();
  expect(form.current.verifyEmailInsteadOfPhone).toBe(true);
  await act(() => standIns.set({ flags: { ShowSignUpPhoneVerification: true } }));
  expect(form.current.verifyEmailInsteadOfPhone).toBe(false);
  await act(() => form.current.setContactInformationType('EMAIL'));
  expect(form.current.verifyEmailInsteadOfPhone).toBe(true);
});
