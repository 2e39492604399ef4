import type { RecurringTransferSchedule } from '@/app/api/records';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { accountName } from '@/app/ui/format/accountName';
import { formatCalendarDay } from '@/app/ui/format/calendarDay';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, TransferActivityType } from '@/app/vocabulary';
import { intervalText } from '../schedules/intervalText';
import { ScheduleRow } from '../schedules/ScheduleRow';

interface ScheduledTransferRowProps {
  schedule: RecurringTransferSchedule;
  lastItem: boolean;
}

export function ScheduledTransferRow({ schedule, lastItem }: ScheduledTransferRowProps) {
  const navigation = useAppNavigation();

  function cancel() {
    navigation.navigate(Navigation.TransferConfirmation, {
      fundsTransferParams: {
        recurringTransferSchedule: schedule,
        transferActivityType: TransferActivityType.CancelRecurring,
      },
    });
  }

  function edit() {
    navigation.navigate(Navigation.RecurringTransfers, {
      transferActivityType: TransferActivityType.EditRecurring,
      initialAmountCents: schedule.amountCents ?? undefined,
      fundsTransferParams: { recurringTransferSchedule: schedule },
    });
  }

  return (
    <ScheduleRow testID="scheduledTransfer" lastItem={lastItem} onCancel={cancel} onEdit={edit}>
      <Block row justifyBetween>
        <CustomText small shrink mr2>
          {schedule.source?.descriptiveName}
        </CustomText>
        <CustomText small bold>
          {formatCents(schedule.amountCents)}
        </CustomText>
      </Block>
      <Block row justifyBetween>
        <CustomText small light shrink mr2>
          {`To:  ${accountName(schedule.account)}`}
        </CustomText>
        <CustomText small light>
          {formatCalendarDay(schedule.nextTransferOn)}
        </CustomText>
      </Block>
      <CustomText small light italic alignEnd>
        {intervalText(schedule.interval)}
      </CustomText>
    </ScheduleRow>
  );
}
