/*
 * Filters and sorts a user's investments, then cuts out the page that follows a cursor. Each
 * request rebuilds the whole list, so a cursor is an investment id looked up in the fresh result,
 * not a stored position.
 */
import type { FieldArguments } from '../generated/schema.ts';
import { accountsOf } from '../world/accounts.ts';
import { dayOf } from '../world/calendar.ts';
import { investmentsOf } from '../world/figures.ts';
import type { Investment, User } from '../world/types.ts';

const PAGE_SIZE = 25;

type Filter = FieldArguments['Query']['investmentsV2'];

function isRepaidWithin({ repaidAt }: Investment, { minRepaidAt, maxRepaidAt }: Filter) {
  // An investment not yet repaid passes only when neither bound is set.
  if (!repaidAt) return !minRepaidAt && !maxRepaidAt;
  const day = dayOf(repaidAt);
  // A missing bound falls back to the investment's own day, so that side passes. Both bounds are
  // inclusive, whatever the time of day.
  return day >= dayOf(minRepaidAt ?? day) && day <= dayOf(maxRepaidAt ?? day);
}

/** A page of the user's investments by repayment date. The cursor is the last one's id. */
export function investmentPage(user: User, filter: Filter) {
  const { accountSecureId, investmentState, securityType, sort, after } = filter;
  const direction = sort?.order === 'DESC' ? -1 : 1;
  const matches = investmentsOf(accountsOf(user, accountSecureId))
    .filter(({ state }) => !investmentState || state === investmentState)
    .filter(({ security }) => !securityType || securityType.includes(security.type))
    .filter((investment) => isRepaidWithin(investment, filter))
    .sort((one, other) => direction * (Number(one.repaidAt) - Number(other.repaidAt)));

  // Without a cursor findIndex gives -1, so the page starts at 0. A cursor found at index 24
  // starts the next page at 25.
  const start = matches.findIndex(({ id }) => id === after) + 1;
  const nodes = matches.slice(start, start + PAGE_SIZE);
  return {
    nodes,
    pageInfo: { endCursor: nodes.at(-1)?.id, hasNextPage: start + PAGE_SIZE < matches.length },
  };
}
