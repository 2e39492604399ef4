import type { FieldArguments } from '../generated/schema.ts';
import type * as Records from '../world/types.ts';

export type Context = {
  world: Records.World;
  /** The signed-in user. Reading it refuses a request that has none. */
  user: Records.User;
  /** For the operations that are also sent before sign-in. */
  signedInUser?: Records.User;
};

/** The record behind each schema type that has resolvers of its own. */
type Parents = {
  Query: unknown;
  Mutation: unknown;
  User: Records.User;
  DwollaCustomer: Records.Customer;
  Account: Records.Account;
  AccountSummary: Records.Account;
  Trustline: Records.Trustline;
  DwollaBankAccount: Records.BankAccount;
  AlderquayInvestorAccount: Records.BankAccount;
  FundsTransfer: Records.FundsTransfer;
  RecurringTransferSchedule: Records.Schedule;
  RealEstateLoan: Records.Loan;
  Reit: Records.Security;
  GeneralizedSecurity: Records.Security;
  JuniperIndex: Records.Security;
  Investment: Records.Investment;
  InvestmentRepayment: Records.Repayment;
  AutoInvestorAccountRun: Records.AutoInvestorRun;
  MultiAccountInvestorActivitySummary: Records.Account[];
  RepaidInvestmentsSummary: Records.Account;
};

export type Resolvers = {
  [Type in keyof Parents]?: {
    [Field in keyof FieldArguments[Type]]?: (
      parent: Parents[Type],
      args: FieldArguments[Type][Field],
      context: Context,
    ) => unknown;
  };
};
