import { StyleSheet } from 'react-native';
import { useAutoInvestorAccountConfiguration } from '@/app/frame/account-data/useAutoInvestorAccountConfiguration';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import type { FundsTransferParams } from '@/app/frame/drafts/FundsTransferParams';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { ChevronIcon } from '@/app/ui/cards/ChevronIcon';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useNow } from '@/app/ui/timing/useNow';
import { AccountTypeName, Navigation, strings, TransferActivityType } from '@/app/vocabulary';
import { intervalText } from '../schedules/intervalText';
import { isMissingFromShortMonths } from '../schedules/scheduleDays';
import { SummaryRow } from './SummaryRow';
import { getEstimatedDate, nextTransferOn } from './transferDates';

const { TRANSFERS } = strings;

interface RowsProps {
  transfer: FundsTransferParams;
  now: Date;
}

export function TransferSummary({ transfer }: { transfer: FundsTransferParams }) {
  const now = useNow();
  const isOneTime = transfer.transferActivityType === TransferActivityType.OneTime;
  const Rows = isOneTime ? OneTimeRows : ScheduleRows;

  return (
    <Block container>
      <CustomText bold textCenter my3 maxFontSizeMultiplier={1.2} style={styles.amount}>
        {formatCents(transfer.amountCents ?? 0)}
      </CustomText>
      <SummaryRow label={TRANSFERS.WITHDRAW} value={transfer.fromAccountDescription} />
      <SummaryRow label={TRANSFERS.DEPOSIT} value={transfer.toAccountDescription} />
      <Rows transfer={transfer} now={now} />
    </Block>
  );
}

function OneTimeRows({ transfer, now }: RowsProps) {
  const { hasCorbelAccount } = useAccounts();
  const isForCorbel =
    hasCorbelAccount &&
    transfer.toAccountType === AccountTypeName.InvestorAuto &&
    transfer.fromAccountType !== AccountTypeName.InvestorAuto;

  return (
    <>
      <SummaryRow label={TRANSFERS.ESTIMATE} value={getEstimatedDate(transfer, now)} />
      {isForCorbel && <AllocationRow />}
    </>
  );
}

/** Where the automatic account will invest the money, unless it is paused. */
function AllocationRow() {
  const navigation = useAppNavigation();
  const { autoInvestorAccount } = useAccounts();
  const { autoInvestorAccountConfig: latest } = useAutoInvestorAccountConfiguration({
    accountSecureId: autoInvestorAccount?.id,
  });
  const settings = latest ?? autoInvestorAccount?.autoInvestorAccountConfig;
  if (settings?.paused) return null;

  return (
    <SummaryRow label={TRANSFERS.INVESTMENT_ALLOCATION}>
      <Block
        row
        alignCenter
        justifyBetween
        isTouchableOpacity
        hitSlop={12}
        onPress={() =>
          navigation.navigate(Navigation.CorbelProductDetails, { showBottomChart: true })
        }
      >
        <CustomText unmask large medium>
          {TRANSFERS.CORBEL_PORTFOLIO}
        </CustomText>
        <ChevronIcon />
      </Block>
    </SummaryRow>
  );
}

function ScheduleRows({ transfer, now }: RowsProps) {
  return (
    <>
      <SummaryRow label={TRANSFERS.FREQUENCY} value={intervalText(transfer.interval)} />
      <SummaryRow label={TRANSFERS.STARTING_ON} value={nextTransferOn(transfer, now)} />
      {isMissingFromShortMonths(transfer.scheduleStartOn) && (
        <CustomText unmask small italic light mt2>
          {TRANSFERS.RECURRING_TRANSFER_END_OF_MONTH_CAVEAT}
        </CustomText>
      )}
    </>
  );
}

const styles = StyleSheet.create({ amount: { fontSize: 40, lineHeight: 48 } });
