/*
 * Turns a borrower into four lists of labelled facts: two from the company's figures and two from
 * the principal's. Each entry pairs fixed wording with a value that a formatter makes from one raw
 * field. The year that revenueFacts puts into its texts comes from the caller, in the form that
 * reportingPeriod returns.
 */
import { format } from 'date-fns/format';
import { startOfQuarter } from 'date-fns/startOfQuarter';
import { subDays } from 'date-fns/subDays';
import { formatString, strings } from '@/app/vocabulary';
import { count, percent, roughDollars, whenPresent, type Fact } from '../panel/facts';
import type { Borrower } from './borrowerOf';

const copy = strings.LRO_DETAILS;

const duration = whenPresent((months) => `${months}mo.`);
/**
 * The type of value is taken from Fact, so whatever the formatters return has to fit it.
 */
const fact = (label: string, info: string, value: Fact['value']): Fact => ({ label, info, value });

/** Borrowers report as of the last quarter's end, and for the last calendar year. */
export const reportingPeriod = (today = new Date()) => ({
  date: format(subDays(startOfQuarter(today), 1), 'MM/dd/yyyy'),
  year: String(today.getFullYear() - 1),
});

/**
 * The two amounts go in as cents through roughDollars, while the two inventory figures are plain
 * counts.
 */
export const financialDataFacts = ({ entity }: Borrower) => [
  fact(
    copy.VALUE_OF_PROPERTIES_LABEL,
    copy.VALUE_OF_PROPERTIES_INFO,
    roughDollars(entity.totalInventoryValueCents),
  ),
  fact(copy.TOTAL_DEBT_LABEL, copy.TOTAL_DEBT_INFO, roughDollars(entity.totalDebtCents)),
  fact(copy.UNSOLD_INVENTORY_LABEL, copy.UNSOLD_INVENTORY_INFO, count(entity.unsoldUnitsCount)),
  fact(copy.AGED_INVENTORY_LABEL, copy.AGED_INVENTORY_INFO, count(entity.agedUnsoldUnitsCount)),
];

/**
 * The year goes into two of the three info texts; the one for gross margin takes none. It is
 * passed as text, such as the '2024' that reportingPeriod gives for a day in 2025.
 */
export const revenueFacts = ({ entity }: Borrower, year: string) => [
  fact(
    copy.COMPLETED_PROJECTS_LABEL,
    formatString(copy.COMPLETED_PROJECTS_INFO, year),
    count(entity.completedProjectsCount),
  ),
  fact(
    copy.REVENUE_LABEL,
    formatString(copy.REVENUE_INFO, year),
    roughDollars(entity.revenueCents),
  ),
  fact(copy.GROSS_MARGIN_LABEL, copy.GROSS_MARGIN_INFO, percent(entity.grossMarginPercentage)),
];

/**
 * These figures are read from the principal, so they follow the person and not the company.
 */
export const historyFacts = ({ principal }: Borrower) => [
  fact(copy.LOANS_FUNDED_LABEL, copy.LOANS_FUNDED_INFO, count(principal.fundedOrRepaidLoansCount)),
  fact(copy.LOANS_REPAID_LABEL, copy.LOANS_REPAID_INFO, count(principal.repaidLoansCount)),
  fact(
    copy.ON_TIME_REPAYMENT_LABEL,
    copy.ON_TIME_REPAYMENT_INFO,
    percent(principal.repaymentPercentage),
  ),
];

/**
 * Holds the one duration among the borrower facts: 14 months reads '14mo.', with a full stop,
 * unlike a loan's term in projectFacts.
 */
export const averageFacts = ({ principal }: Borrower) => [
  fact(
    copy.COMPLETED_PROJECTS_PER_YEAR_LABEL,
    copy.COMPLETED_PROJECTS_PER_YEAR_INFO,
    count(principal.annuallyCompletedProjectsAverageCount),
  ),
  fact(
    copy.AVERAGE_PROJECT_REVENUE_LABEL,
    copy.AVERAGE_PROJECT_REVENUE_INFO,
    roughDollars(principal.averageProjectSalesPriceCents),
  ),
  fact(
    copy.AVERAGE_PROJECT_TIME_LABEL,
    copy.AVERAGE_PROJECT_TIME_INFO,
    duration(principal.averageProjectsDurationMonths),
  ),
  fact(
    copy.AVERAGE_TOTAL_PROJECT_COSTS_LABEL,
    copy.AVERAGE_TOTAL_PROJECT_COSTS_INFO,
    roughDollars(principal.averageProjectCostCents),
  ),
];
