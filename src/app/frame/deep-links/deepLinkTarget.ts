import type { RouteTarget } from '@/app/frame/navigation/RootParamList';
import { Navigation } from '@/app/vocabulary';

export type DeepLinkTarget = RouteTarget;

// A web link reaches the app only if its path is also among `LINK_PATHS` in app.config.ts.
const LINKS: [pattern: RegExp, target: DeepLinkTarget][] = [
  [/add-investor-bank-account$/, { name: Navigation.TransferFunds }],
  [/recent-investments\?acc=INVESTOR_AUTO$/, { name: Navigation.AutoInvestorAccountRunHistory }],
  [/settings\/funds-transfer-schedules/, { name: Navigation.TransferOptions }],
  [
    /app\/investor_dashboard\/portfolio\/repayments\?acc=INVESTOR_AUTO$/,
    { name: Navigation.TabNavigator, params: { initialRouteName: Navigation.Dashboard } },
  ],
  [/settings\/funds-transfer$/, { name: Navigation.TransferOptions }],
  [/continue-registration\//, { name: Navigation.SignUpFlow }],
];

/** Where a link leads. Nothing of the link itself reaches the screen. */
export function deepLinkTarget(url: string): DeepLinkTarget | null {
  return LINKS.find(([pattern]) => pattern.test(url))?.[1] ?? null;
}
