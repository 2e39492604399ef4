import { differenceInHours } from 'date-fns/differenceInHours';
import { formatCalendarDay, readCalendarDay } from '@/app/ui/format/calendarDay';
import { formatCount } from '@/app/ui/format/formatCount';
import { formatString, strings } from '@/app/vocabulary';

const copy = strings.UPGRADE_CARD;
const HOURS_IN_A_DAY = 24;

function countdown(hoursLeft: number) {
  if (hoursLeft <= 0) return formatCount(0, 'Day');
  const days = Math.floor(hoursLeft / HOURS_IN_A_DAY);
  return `${formatCount(days, 'Day')}   ${formatCount(hoursLeft % HOURS_IN_A_DAY, 'hour')}`;
}

interface Situation {
  /** "yyyy-MM-dd". The time runs out as that day begins. Anything unreadable is no deadline. */
  deadlineFlag: string;
  isPaused: boolean;
  now?: Date;
}

export function upgradeCardCopy({ deadlineFlag, isPaused, now = new Date() }: Situation) {
  const deadline = readCalendarDay(deadlineFlag);
  const hasDeadline = deadline !== undefined;

  if (isPaused) return { hasDeadline, title: copy.PAUSED_LABEL, body: copy.PAUSED_BODY };
  if (!deadline) return { hasDeadline, title: copy.LABEL, body: copy.BODY };
  return {
    hasDeadline,
    title: countdown(differenceInHours(deadline, now)),
    subHeader: copy.URGENT_SUB_HEADER,
    body: formatString(copy.URGENT_BODY, formatCalendarDay(deadline, 'MM/dd/yyyy')),
  };
}
