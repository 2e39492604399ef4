import {
  IssueUserJwtDocument,
  RecordAffiliateEventDocument,
  RecordUiInteractionDocument,
  RetrievePlaidTokenDocument,
} from '@/app/api/generated/operations';

/** They change nothing that other queries show, and the app sends them often, and by itself. */
const BACKGROUND_MUTATIONS = new Set<object>([
  IssueUserJwtDocument,
  RecordAffiliateEventDocument,
  RecordUiInteractionDocument,
  RetrievePlaidTokenDocument,
]);

export const changesNothing = (mutation: object) => BACKGROUND_MUTATIONS.has(mutation);
