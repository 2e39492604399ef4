import { createPlaidLinkSession } from 'react-native-plaid-link-sdk';
import type { BankLink } from './types';

export const bankLink: BankLink = {
  openLink: (token) =>
    new Promise((resolve, reject) => {
      createPlaidLinkSession({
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
