import type { Loan } from '../Loan';

/** The borrowing company and the person behind it. A loan that lacks either has no borrower. */
export function borrowerOf(loan: Loan) {
  const [entity] = loan.borrowerEntities ?? [];
  const [principal] = loan.principals ?? [];
  if (!entity || !principal) return undefined;

  const { firstName, lastName } = principal;
  const principalName = firstName && lastName ? `${firstName} ${lastName}` : undefined;
  return { entity, principal, principalName };
}

export type Borrower = NonNullable<ReturnType<typeof borrowerOf>>;
