import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { SummaryRow } from '@/app/money-movement/transfer-confirmation/SummaryRow';
import { getEstimatedDate } from '@/app/money-movement/transfer-confirmation/transferDates';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useNow } from '@/app/ui/timing/useNow';
import { strings } from '@/app/vocabulary';

const { TRANSFERS } = strings;

interface InvestmentSummaryProps {
  investment: ProductInvestment;
  onEdit: () => void;
}

export function InvestmentSummary({ investment, onEdit }: InvestmentSummaryProps) {
  const { amountCents = 0, fromTarget, product } = investment;
  const now = useNow();
  const source = fromTarget?.fromBankAccount?.descriptiveName ?? undefined;

  return (
    <>
      <SummaryRow label={TRANSFERS.WITHDRAW} value={source} />
      <SummaryRow label={TRANSFERS.DEPOSIT} value={product?.descriptiveName} />
      <SummaryRow label={TRANSFERS.TOTAL}>
        <Block row alignCenter>
          <CustomText large medium>
            {`${formatCents(amountCents)} - `}
          </CustomText>
          <Touchable testID="cancelButton" hitSlop={12} onPress={onEdit}>
            <CustomText unmask large underline>
              {TRANSFERS.EDIT_TRANSFER}
            </CustomText>
          </Touchable>
        </Block>
      </SummaryRow>
      <SummaryRow label={TRANSFERS.ESTIMATE} value={getEstimatedDate({}, now)} />
    </>
  );
}
