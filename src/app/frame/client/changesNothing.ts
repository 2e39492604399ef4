import {
  IssueUserJwtDocument,
  RecordAffiliateEventDocument,
  RetrievePlaidTokenDocument,
} from '@/app/api/generated/operations';

/** No query shows what they change, and the app sends them often, and by itself. */
const BACKGROUND_MUTATIONS = new Set<object>([
  IssueUserJwtDocument,
  RecordAffiliateEventDocument,
  RetrievePlaidTokenDocument,
]);

export const changesNothing = (mutation: object) => BACKGROUND_MUTATIONS.has(mutation);
