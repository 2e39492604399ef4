import { createPlaidIdentityVerificationSession as createSession } from 'react-native-plaid-link-sdk';
import type { BankLink } from './types';

// Despite its name it makes the same session as `createPlaidLinkSession`, which first waits to hear that
// Link's pages are there, and may wait for ever.
export const bankLink: BankLink = {
  openLink: (token) =>
    new Promise((resolve, reject) => {
      createSession({
        token,
        onSuccess: ({ publicToken, metadata }) =>
          resolve({ publicToken, accounts: metadata.accounts }),
        onExit: () => resolve(null),
        onEvent: () => undefined,
      })
        .then((session) => session.open())
        .catch(reject);
    }),
};
