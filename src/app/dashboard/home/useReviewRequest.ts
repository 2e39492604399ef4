import { useEffect, useRef } from 'react';
import { useParseError } from '@/app/frame/errors/useParseError';
import { useOverlayState } from '@/app/ui/overlay/useOverlayState';
import { Navigation } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import { storeReview } from '@/platform/store-review';

/** Asks an investor who has been repaid for an app-store review: once, and never over a modal. */
export function useReviewRequest(hasRepayments: boolean) {
  const { parseAndLogError } = useParseError(Navigation.Dashboard);
  const modal = useOverlayState('modal');
  const hasAsked = useRef(false);
  const isGoodMoment = hasRepayments && !modal && settings.ENV === 'deploy';

  useEffect(() => {
    if (!isGoodMoment || hasAsked.current) return;
    hasAsked.current = true;
    storeReview.request().catch(parseAndLogError);
  }, [isGoodMoment, parseAndLogError]);
}
