import { getInvestmentSummaries, KILN_SUBTYPES } from '@/app/frame/accounts/getInvestmentSummaries';
import { Navigation, SecuritySubtypeName as Subtype, strings } from '@/app/vocabulary';

type Balances = ReturnType<typeof getInvestmentSummaries>;

interface ProductFamily {
  label: string;
  subtypes: readonly string[];
  balanceCents: (balances: Balances) => number;
  dashboard?: typeof Navigation.IndexDashboard | typeof Navigation.LroDashboard;
}

const { ACCOUNT_SECTION } = strings;

const FAMILIES: ProductFamily[] = [
  {
    label: ACCOUNT_SECTION.EQUITY,
    subtypes: [Subtype.AqEquity],
    balanceCents: (balances) => balances.equityBalanceCents,
  },
  {
    label: strings.INDEX.NAME,
    subtypes: [Subtype.JuniperIndexCohort, Subtype.Reit],
    balanceCents: (balances) => balances.indexBalanceCents,
    dashboard: Navigation.IndexDashboard,
  },
  {
    label: ACCOUNT_SECTION.LROS,
    subtypes: [Subtype.Loan],
    balanceCents: (balances) => balances.lroBalanceCents,
    dashboard: Navigation.LroDashboard,
  },
  {
    label: ACCOUNT_SECTION.NOTES,
    subtypes: [Subtype.AqNote, Subtype.AqDebtNote],
    balanceCents: (balances) => balances.notesBalanceCents + balances.cdnBalanceCents,
  },
  {
    label: ACCOUNT_SECTION.ADVANCES,
    subtypes: [Subtype.CashFlowAdvance, Subtype.LandAdvance],
    balanceCents: (balances) => balances.advancesBalanceCents,
  },
  {
    label: ACCOUNT_SECTION.KILN,
    subtypes: KILN_SUBTYPES,
    balanceCents: (balances) => balances.kilnBalanceCents,
  },
];

/** The product families that the account holds or has held, each with its share in whole percent. */
export function productFamilies(account: Parameters<typeof getInvestmentSummaries>[0]) {
  const balances = getInvestmentSummaries(account);
  const totalAccountBalanceCents = balances.totalBalanceCents;
  const groups = [
    ...(account?.summary?.openInvestmentsSummary ?? []),
    ...(account?.summary?.repaidInvestmentsSummary ?? []),
  ];
  const hasHeld = ({ subtypes }: ProductFamily) =>
    groups.some(({ groupKey }) => groupKey && subtypes.includes(groupKey));

  return FAMILIES.filter(hasHeld).map((family) => {
    const balanceCents = family.balanceCents(balances);
    const share =
      totalAccountBalanceCents > 0
        ? Math.round((balanceCents * 100) / totalAccountBalanceCents)
        : 0;
    return { label: family.label, dashboard: family.dashboard, balanceCents, share };
  });
}
