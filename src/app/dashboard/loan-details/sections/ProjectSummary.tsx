/*
 * Opens with the loan's grade and purpose, then lists its size, its terms and, unless it is
 * funded, its funding, and ends with repayment and the borrower. The functions from projectFacts
 * supply the rows and FactList draws them, ruling off each group. The borrower's names come from
 * borrowerOf, while the summary text is the loan's own.
 */
import { Block } from '@/app/ui/layout/Block';
import { gradeColor } from '@/app/ui/loan-grades/gradeColor';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { formatString, LoanPayment, strings } from '@/app/vocabulary';
import type { SectionProps } from '../Loan';
import { FactList } from '../panel/FactList';
import { PanelBox } from '../panel/PanelBox';
import { PanelText } from '../panel/PanelText';
import { borrowerOf } from './borrowerOf';
import { fundingFacts, purposeDescription, sizeFacts, termFacts } from './projectFacts';

const copy = strings.LRO_DETAILS;

export function ProjectSummary({ loan, onPressInfo }: SectionProps) {
  const styles = useStyles();
  const borrower = borrowerOf(loan);
  // Without a borrower even the grade and the figures taken from the loan are left out; the
  // surrounding section still shows its title.
  if (!borrower) return null;

  // Any paymentType other than PayMonthly is worded as a balloon payment, and a missing one hides
  // the block. Rating and summary use a ternary, since with && an empty string would become a bare
  // child of a view; principalName can use && because PanelText drops empty text.
  return (
    <>
      <Block row alignCenter>
        {loan.rating ? (
          <Block alignCenter mr2>
            <PanelText xlarge bold aria-label={`Grade ${loan.rating}`}>
              {loan.rating}
            </PanelText>
            <Block backgroundColor={gradeColor(loan.rating)} style={styles.gradeBar} />
          </Block>
        ) : null}
        <PanelText bold shrink>
          {purposeDescription(loan.purpose)}
        </PanelText>
      </Block>
      <FactList ruled facts={sizeFacts(loan)} onPressInfo={onPressInfo} />
      <FactList ruled facts={termFacts(loan)} onPressInfo={onPressInfo} />
      {!loan.funded && <FactList ruled facts={fundingFacts(loan)} onPressInfo={onPressInfo} />}
      {loan.paymentType ? (
        <Block pt2 pb1>
          <PanelText light>{`${copy.REPAYMENT_TERMS}:`}</PanelText>
          <PanelText>
            {loan.paymentType === LoanPayment.PayMonthly
              ? copy.MONTHLY_PAYMENT
              : copy.BALLOON_PAYMENT}
          </PanelText>
        </Block>
      ) : null}
      <PanelBox>
        <PanelText bold>{copy.BORROWER}</PanelText>
        <PanelText>{borrower.entity.name}</PanelText>
        <PanelText light>
          {borrower.principalName && formatString(copy.PRINCIPAL, borrower.principalName)}
        </PanelText>
        {loan.summary ? (
          <PanelBox>
            <PanelText small>{loan.summary}</PanelText>
          </PanelBox>
        ) : null}
      </PanelBox>
    </>
  );
}

const useStyles = makeStyles(({ sizes }) => ({ gradeBar: { width: sizes.base * 2.2, height: 3 } }));
