import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { intervalText } from '../schedules/intervalText';
import { ScheduleRow, type ScheduleRowProps } from '../schedules/ScheduleRow';
import type { ScheduleSummary } from './scheduleSummary';

interface RecurringSwipeableSectionProps extends Omit<ScheduleRowProps, 'children'> {
  schedule: ScheduleSummary;
}

export function RecurringSwipeableSection({ schedule, ...row }: RecurringSwipeableSectionProps) {
  return (
    <ScheduleRow {...row}>
      <Block row alignCenter justifyBetween>
        <CustomText unmask small medium shrink>
          {schedule.descriptiveName}
        </CustomText>
        <CustomText bold>{formatCents(schedule.amountCents)}</CustomText>
      </Block>
      <Block row justifyBetween>
        <Block shrink mr2>
          <CustomText small light>
            {schedule.fromAccountDescription}
          </CustomText>
          <CustomText small light>
            {schedule.toAccountDescription}
          </CustomText>
        </Block>
        <Block alignEnd>
          <CustomText small light right>
            {formatCalendarDay(schedule.nextTransferOn)}
          </CustomText>
          <CustomText small light right italic>
            {intervalText(schedule.interval)}
          </CustomText>
        </Block>
      </Block>
    </ScheduleRow>
  );
}
