import type { RealEstateLoan } from '@/app/api/records';

type Flag = 'seniorSecurityPosition' | 'primeLroIssuer' | 'regA';
type Text = 'sourceOfValuationReport' | 'secBatchDisclosure';
type Figure =
  | 'investorsCount'
  | 'qualityOfValuationReportScore'
  | 'skinInTheGameScore'
  | 'locationScore'
  | 'borrowerExperienceScore'
  | 'borrowerCommitmentScore';

/** Each source of a loan selects other fields, so the screen counts on none of them. */
export type Loan = Partial<
  Omit<RealEstateLoan, '__typename' | 'address'> & {
    address: Partial<NonNullable<RealEstateLoan['address']>> | null;
  } & Record<Flag, boolean | null> &
    Record<Text, string | null> &
    Record<Figure, number | null>
>;

export interface SectionProps {
  loan: Loan;
  /** Shows the explanation of a figure. */
  onPressInfo: (text: string) => void;
}
