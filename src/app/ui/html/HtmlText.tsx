import { lazyComponent } from '@/app/ui/lazy/lazyComponent';

/** Draws an HTML fragment from outside the app as text. Only what `allowList` names gets through. */
export const HtmlText = lazyComponent(() => import('./HtmlContent').then((m) => m.HtmlContent));
