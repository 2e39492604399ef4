import { SecuritySubtypeName } from '@/app/vocabulary';

/** The Corbel Portfolio began as an index, and is now a REIT. An account may hold both. */
export const CORBEL_SUBTYPES = [SecuritySubtypeName.JuniperIndexCohort, SecuritySubtypeName.Reit];
