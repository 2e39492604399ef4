import { useUiInteractions } from '@/app/frame/account-data/useUiInteractions';
import { UiInteractionName } from '@/app/vocabulary';

export const OPTED_OUT = UiInteractionName.HasOptedOutFeedbackRequest;
export const LAST_SEEN = UiInteractionName.FeedbackRequestLastSeen;

/** What the server remembers of earlier requests for feedback. */
export function useFeedbackInteractions(accountSecureId: string | null) {
  return useUiInteractions({ accountSecureId, interactionNames: [OPTED_OUT, LAST_SEEN] });
}
