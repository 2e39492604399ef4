/*
 * Seeds investors who differ in the state of their bank link. Many get one empty account and a
 * bank in a given state; the others need cash, a second account or no bank, and are built up in
 * steps. Where the state changes after log-in, the bank is linked in its first state and the
 * change is then planned with changeBankLater.
 */
import { changeBankLater, linkBank } from '../world/accounts.ts';
import { daysAhead } from '../world/calendar.ts';
import { deposit } from '../world/ledger.ts';
import {
  accountSinceJoining,
  established,
  fundedAccount,
  investorWithBank,
  joinedCorbel,
  ordinaryInvestor,
  type Seed,
} from './builders.ts';

/**
 * The `about` texts of the seeds that use this say half a minute, so they must change along with
 * it.
 */
const WAIT_SECONDS = 30;
/**
 * `as const` keeps the literal types, without which the two values would widen to plain strings.
 */
const BY_MICRO_DEPOSITS = {
  state: 'PENDING_VERIFICATION',
  verificationLevel: 'MICRODEPOSITS',
} as const;

export const bankSeeds = {
  noBank: {
    name: 'Noel Barros',
    about: 'Has linked no bank',
    build: (user) => accountSinceJoining(established(user), 'INVESTOR'),
  },
  bankProvisioning: {
    name: 'Petra Lund',
    about: 'Her bank account is being set up, for half a minute after log-in',
    build(user) {
      const bank = investorWithBank(user, { state: 'PROVISIONING' });
      changeBankLater(bank, { state: 'ACTIVE' }, WAIT_SECONDS);
    },
  },
  bankWaiting: {
    name: 'Wes Tanaka',
    about: 'His bank account becomes active half a minute after log-in',
    build(user) {
      const bank = investorWithBank(user, { state: 'PENDING_VERIFICATION' });
      changeBankLater(bank, { state: 'ACTIVE' }, WAIT_SECONDS);
    },
  },
  microDepositsPending: {
    name: 'Mina Dufresne',
    about: 'Her micro-deposits arrive half a minute after log-in',
    build(user) {
      const bank = investorWithBank(user, BY_MICRO_DEPOSITS);
      // Only the flag changes and the state stays PENDING_VERIFICATION, so this investor ends up
      // where microDepositsPosted starts.
      changeBankLater(bank, { microDepositsPosted: true }, WAIT_SECONDS);
    },
  },
  microDepositsPosted: {
    name: 'Victor Amari',
    about: 'Has micro-deposits to verify',
    build: (user) => investorWithBank(user, { ...BY_MICRO_DEPOSITS, microDepositsPosted: true }),
  },
  bankBroken: {
    name: 'Bea Sandoval',
    about: 'Must link her bank again',
    build: (user) => investorWithBank(user, { state: 'BROKEN' }),
  },
  bankSuspended: {
    name: 'Silas Moreau',
    about: 'His bank account is suspended',
    build: (user) => investorWithBank(user, { state: 'SUSPENDED' }),
  },
  bankUnknown: {
    name: 'Una Petrov',
    about: 'Her bank account is in a state that the app has no status for',
    build: (user) => investorWithBank(user, { state: 'PENDING_MICRODEPOSIT_CREATION' }),
  },
  bankOnProbation: {
    name: 'Paolo Reyes',
    about: 'His new bank account is on probation',
    build(user) {
      // The bank itself stays active. Probation is a date on the account's bank trustline, here
      // 120 days ahead.
      ordinaryInvestor(user).bankTrustline.bankAccountProbationEndsOn = daysAhead(120);
    },
  },
  bankToShare: {
    name: 'Shona Whitlock',
    about: 'Only her second account has a bank, which the first can share',
    build(user) {
      // Opened first and left without a bank. Only the automatic account opened next gets one,
      // through fundedAccount.
      accountSinceJoining(established(user), 'INVESTOR');
      joinedCorbel(fundedAccount(user, 'INVESTOR_AUTO'), 2);
    },
  },
  secondBankBroken: {
    name: 'Otis Brandt',
    about: 'The bank of his second account has failed',
    build(user) {
      ordinaryInvestor(user);
      // The first account keeps its working bank and its cash. This one is opened empty, and its
      // broken bank gets its own name and digits to tell the two apart.
      const automatic = accountSinceJoining(user, 'INVESTOR_AUTO');
      linkBank(automatic, { state: 'BROKEN', bankName: 'Quayside Mutual', last4Digits: '5512' });
      joinedCorbel(automatic, 2);
    },
  },
  marlow: {
    name: 'Margo Ellery',
    about: 'Has a Marlow balance, and a bank that only the Marlow account is linked to',
    build(user) {
      accountSinceJoining(established(user), 'INVESTOR');
      const marlow = accountSinceJoining(user, 'INVESTOR_ZAZIV');
      linkBank(marlow, { bankName: 'Millrace Credit Union', last4Digits: '7730' });
      // The balance is $842.50, settled and dated to the day of registration. The first account
      // has neither bank nor cash.
      deposit(marlow, 84_250, { at: user.createdAt, settled: true });
    },
  },
} satisfies Record<string, Seed>;
