import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';
import { eachDayOfInterval } from 'date-fns/eachDayOfInterval';
import { format } from 'date-fns/format';
import { getDaysInYear } from 'date-fns/getDaysInYear';
import { startOfDay } from 'date-fns/startOfDay';
import { subDays } from 'date-fns/subDays';
import { type ChartDataPoint, POINT_LABEL_PATTERN } from './ChartDataPoint';
import { createTransferRecord, type ProjectedSchedule } from './createTransferRecord';

interface ProjectionOptions {
  startingContributionCents?: number | null;
  startingTotalAmountCents?: number | null;
  /** A year's growth: 0.1 is 10%. */
  rate?: number;
  years?: number;
  recurringTransfers?: readonly ProjectedSchedule[];
  /** With `recurringAmountCents`, a new schedule that starts in a month. */
  recurringInterval?: string | null;
  recurringAmountCents?: number | null;
  oneTimeTransferAmountCents?: number | null;
}

const STEPS_IN_YEAR = 24;
const CHART_POINTS = 24;

/** The next 15th or 1st. */
function nextStepDate(date: Date) {
  return date.getDate() < 15
    ? new Date(date.getFullYear(), date.getMonth(), 15)
    : new Date(date.getFullYear(), date.getMonth() + 1, 1);
}

function stepDays(date: Date) {
  return { start: startOfDay(date), end: subDays(nextStepDate(date), 1) };
}

function stepInterest(totalAmountCents: number, rate: number, date: Date) {
  // A step earns from its first day to its last: 13 days for the 1st to the 14th.
  const { start, end } = stepDays(date);
  return (totalAmountCents * rate * differenceInCalendarDays(end, start)) / getDaysInYear(date);
}

/** Evenly spaced points that always end on the horizon. */
function downsample<Point>(points: Point[]) {
  const stride = Math.round(points.length / CHART_POINTS);
  const kept = stride ? points.filter((_, index) => index % stride === 0) : [];
  return [...(kept.length < CHART_POINTS ? kept : kept.slice(0, -1)), ...points.slice(-1)];
}

/** How a balance grows from today in half-month steps, as about 24 bars. */
export function createProjectionData(options: ProjectionOptions = {}): ChartDataPoint[] {
  const { rate = 0.1, years = 30, recurringTransfers = [] } = options;
  const now = new Date();
  const newSchedule = {
    interval: options.recurringInterval,
    amountCents: options.recurringAmountCents,
  };
  const { centsDueOn } = createTransferRecord([...recurringTransfers, newSchedule], years, now);
  const stepTransfers = (date: Date) =>
    eachDayOfInterval(stepDays(date)).reduce((sum, day) => sum + centsDueOn(day), 0);

  const contributed = Math.max(options.startingContributionCents ?? 0, 0);
  const openingTransfers = (options.oneTimeTransferAmountCents ?? 0) + stepTransfers(now);
  let step = {
    date: now,
    contributedAmountCents: contributed + openingTransfers,
    totalAmountCents:
      Math.max(options.startingTotalAmountCents ?? 0, contributed) + openingTransfers,
  };

  const steps = [step];
  while (steps.length < years * STEPS_IN_YEAR) {
    const date = nextStepDate(step.date);
    const transfers = stepTransfers(date);
    step = {
      date,
      contributedAmountCents: step.contributedAmountCents + transfers,
      totalAmountCents:
        step.totalAmountCents + transfers + stepInterest(step.totalAmountCents, rate, date),
    };
    steps.push(step);
  }

  return downsample(steps).map(({ date, contributedAmountCents, totalAmountCents }) => ({
    label: format(date, POINT_LABEL_PATTERN),
    value: contributedAmountCents,
    secondValue: totalAmountCents,
    date: date.toISOString(),
  }));
}
