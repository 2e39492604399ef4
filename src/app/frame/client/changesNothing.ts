import {
  IssueUserJwtDocument,
  RecordAffiliateEventDocument,
  RecordUiInteractionDocument,
  RetrievePlaidTokenDocument,
} from '@/app/api/generated/operations';
import type { AnyDocument } from './createApiClient';

/** They change nothing that other queries show, and the app sends them often, and by itself. */
const BACKGROUND_MUTATIONS = new Set<AnyDocument>([
  IssueUserJwtDocument,
  RecordAffiliateEventDocument,
  RecordUiInteractionDocument,
  RetrievePlaidTokenDocument,
]);

export const changesNothing = (mutation: AnyDocument) => BACKGROUND_MUTATIONS.has(mutation);
