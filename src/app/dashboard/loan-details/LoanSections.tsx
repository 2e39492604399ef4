/*
 * Lays out the body of the loan screen as a column of titled panel sections, all fed by the same
 * loan. A funded loan gets its updates right after the project summary, while a loan that is not
 * funded gets the borrower summary at the very end, so the two never appear together. Sections
 * that offer explanations share one callback, which opens the text in a modal.
 */
import { Block } from '@/app/ui/layout/Block';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { strings } from '@/app/vocabulary';
import { Miscellaneous } from './legal/Miscellaneous';
import type { Loan } from './Loan';
import { PanelSection } from './panel/PanelSection';
import { BorrowerSummary } from './sections/BorrowerSummary';
import { FinancialOverview } from './sections/FinancialOverview';
import { GradeFactors } from './sections/GradeFactors';
import { LoanUpdates } from './sections/LoanUpdates';
import { ProjectSummary } from './sections/ProjectSummary';
import { ValuationReport } from './sections/ValuationReport';

const copy = strings.LRO_DETAILS;

export function LoanSections({ loan }: { loan: Loan }) {
  const { openModal } = useOverlay();
  // Sections pass a plain string and need to know nothing of the overlay; the object that
  // openModal is called with is built here.
  const onPressInfo = (message: string) => openModal({ message });

  return (
    <Block pt1>
      <PanelSection title={copy.PROJECT_SUMMARY_TITLE}>
        <ProjectSummary loan={loan} onPressInfo={onPressInfo} />
      </PanelSection>
      {loan.funded && (
        <PanelSection title={copy.LOAN_UPDATES_TITLE}>
          <LoanUpdates loan={loan} />
        </PanelSection>
      )}
      <PanelSection title={copy.FINANCIAL_OVERVIEW_TITLE}>
        <FinancialOverview loan={loan} onPressInfo={onPressInfo} />
      </PanelSection>
      <PanelSection title={copy.GRADE_FACTORS_TITLE}>
        <GradeFactors loan={loan} onPressInfo={onPressInfo} />
      </PanelSection>
      <PanelSection title={copy.VALUATION_REPORT_TITLE}>
        <ValuationReport loan={loan} />
      </PanelSection>
      <PanelSection title={copy.MISCELLANEOUS_TITLE}>
        <Miscellaneous loan={loan} />
      </PanelSection>
      {!loan.funded && (
        <PanelSection title={copy.BORROWER_SUMMARY_TITLE}>
          <BorrowerSummary loan={loan} onPressInfo={onPressInfo} />
        </PanelSection>
      )}
    </Block>
  );
}
