import { askInDialog } from '../stand-ins/dialogs/askInDialog';
import { standIns } from '../stand-ins/handle';
import type { BankLink } from './types';

/** The local backend reads an account's id to tell how its bank behaves. */
const ACCOUNTS = {
  'Link checking': { id: 'checking', subtype: 'checking' },
  'Link savings': { id: 'savings', subtype: { json: 'savings' } },
  'Link a slow bank': { id: 'slow', subtype: 'checking' },
  'Link a bank that refuses': { id: 'refused', subtype: 'checking' },
  'Link a credit card only': { id: 'credit', subtype: 'credit card' },
};

// The language does not type `Object.keys` by its keys.
const OUTCOMES = Object.keys(ACCOUNTS) as (keyof typeof ACCOUNTS)[];

export const bankLink: BankLink = {
  async openLink(token) {
    standIns.record('bankLink.openLink', token);
    const choice = await askInDialog({ title: 'Bank link', choices: [...OUTCOMES, 'Exit'] });
    if (choice === 'Exit') return null;
    return { publicToken: token.replace('link-', 'public-'), accounts: [ACCOUNTS[choice]] };
  },
};
