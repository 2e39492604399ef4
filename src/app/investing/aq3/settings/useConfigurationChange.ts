import { useEffect, useState } from 'react';
import { useAutoInvestorAccountConfiguration } from '@/app/frame/account-data/useAutoInvestorAccountConfiguration';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { Navigation } from '@/app/vocabulary';

interface Change {
  paused?: boolean;
  cashTarget?: number;
}

interface Steps {
  onSending?: () => void;
  onSaved?: () => void;
}

/** Sends one change at a time, and keeps what the backend has confirmed apart from what it has not. */
export function useConfigurationChange() {
  const navigation = useAppNavigation();
  const { setAutoInvestorAccountConfig, error, setError } = useAutoInvestorAccountConfiguration({});
  const { submit } = useSubmitGuard({ repeatable: true });
  const [pending, setPending] = useState<Change | null>(null);
  const [confirmed, setConfirmed] = useState<Change>({});

  useEffect(() => {
    if (!error) return;
    navigation.navigate(Navigation.Error, { message: error });
    setError(null);
  }, [error, setError, navigation]);

  const send = (secureId: string, change: Change, { onSending, onSaved }: Steps) =>
    submit(async () => {
      onSending?.();
      setPending(change);
      const input = { secureId, accountConfigAttributes: change };
      const isSaved = await setAutoInvestorAccountConfig({ variables: { input } });
      setPending(null);
      if (!isSaved) return;
      setConfirmed((earlier) => ({ ...earlier, ...change }));
      onSaved?.();
    });

  return { send, pending, confirmed };
}
