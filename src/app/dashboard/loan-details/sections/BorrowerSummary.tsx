/*
 * Presents the borrower in two halves: the entity with its financial data and revenue, then the
 * principal with history and averages. borrowerOf picks the record from the loan, the functions
 * from borrowerFacts turn it into rows, and FactList draws them. A single call to reportingPeriod
 * supplies date and year, so headings and revenue rows speak of the same period.
 */
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { Block } from '@/app/ui/layout/Block';
import { formatString, strings } from '@/app/vocabulary';
import type { SectionProps } from '../Loan';
import { FactList } from '../panel/FactList';
import { PanelBox } from '../panel/PanelBox';
import { PanelText } from '../panel/PanelText';
import {
  averageFacts,
  financialDataFacts,
  historyFacts,
  reportingPeriod,
  revenueFacts,
} from './borrowerFacts';
import { borrowerOf } from './borrowerOf';

const copy = strings.LRO_DETAILS;

/**
 * Hands an absent or empty value back unformatted, so that no label stands without its content and
 * NameBox can tell that there is nothing to show.
 */
const labelled = (label: string, value: string | null | undefined) =>
  value && formatString(label, value);

export function BorrowerSummary({ loan, onPressInfo }: SectionProps) {
  const borrower = borrowerOf(loan);
  // Must come before the destructuring below, which would throw without a borrower.
  if (!borrower) return null;

  const { entity, principal, principalName } = borrower;
  const { date, year } = reportingPeriod();
  const formedOn = formatCalendarDay(entity.dateOfFormation, 'MM/dd/yyyy');
  // Shared by the revenue and the averages headings, so both name the same year.
  const inReportingYear = formatString(copy.REPORTING_PERIOD_LABEL, year);

  return (
    <>
      <NameBox name={entity.name} detail={labelled(copy.FORMATTED_LABEL, formedOn)} />
      <Heading
        title={copy.FINANCIAL_DATA_LABEL}
        period={formatString(copy.REPORTING_LABEL, date)}
      />
      <FactList ruled facts={financialDataFacts(borrower)} onPressInfo={onPressInfo} />
      <Heading title={copy.PROJECTS_AND_REVENUE_LABEL} period={inReportingYear} />
      <FactList facts={revenueFacts(borrower, year)} onPressInfo={onPressInfo} />

      <NameBox
        name={labelled(copy.PRINCIPAL_LABEL, principalName)}
        detail={labelled(copy.FOCUS_LABEL, principal.strategicFocus)}
      />
      <Heading title={copy.ALDERQUAY_HISTORY_LABEL} />
      <FactList ruled facts={historyFacts(borrower)} onPressInfo={onPressInfo} />
      <Heading title={copy.HISTORICAL_AVERAGES_LABEL} period={inReportingYear} />
      <FactList facts={averageFacts(borrower)} onPressInfo={onPressInfo} />

      <PanelBox>
        <PanelText small light>
          {copy.BORROWER_FOOTNOTE}
        </PanelText>
      </PanelBox>
    </>
  );
}

/**
 * Draws nothing when both texts are missing, since PanelBox would otherwise leave an empty tinted
 * box. With only one of them, PanelText drops the other line.
 */
function NameBox({ name, detail }: Record<'name' | 'detail', string | null | undefined>) {
  if (!name && !detail) return null;

  return (
    <PanelBox>
      <PanelText bold>{name}</PanelText>
      <PanelText light>{detail}</PanelText>
    </PanelBox>
  );
}

/**
 * Without a period, as for the history heading, the second line takes no room.
 */
function Heading({ title, period }: { title: string; period?: string }) {
  return (
    <Block mt2>
      <PanelText bold role="heading">
        {title}
      </PanelText>
      <PanelText small italic light>
        {period}
      </PanelText>
    </Block>
  );
}
