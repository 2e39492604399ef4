/*
 * Shows a fixed line of text, then up to two boxes drawn from the loan: its after-repair value and
 * the source of its valuation report. Each box has its own condition, so a loan with neither
 * leaves just the text. An after-repair value of 0 cents hides its box as null does, because the
 * check is for truthiness.
 */
import { DollarText } from '@/app/ui/format/DollarText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import type { Loan } from '../Loan';
import { PanelBox } from '../panel/PanelBox';
import { PanelText } from '../panel/PanelText';

const copy = strings.LRO_DETAILS;

export function ValuationReport({ loan }: { loan: Loan }) {
  const { colors } = useTheme();

  return (
    <>
      <PanelText small light mb1>
        {copy.VALUATION_TEXT}
      </PanelText>
      {loan.afterRepairValueCents ? (
        <PanelBox row alignCenter justifyBetween>
          <PanelText shrink>{`${copy.AS_COMPLETE}(${loan.valuationAbbrev ?? ''})`}</PanelText>
          <DollarText
            ml2
            inverseColors
            amountCents={loan.afterRepairValueCents}
            color={colors.bodyTextInverse}
            style={{ marginBottom: 0 }}
          />
        </PanelBox>
      ) : null}
      {loan.sourceOfValuationReport ? (
        <PanelBox backgroundColor={colors.notificationBackground}>
          <PanelText>{loan.sourceOfValuationReport}</PanelText>
        </PanelBox>
      ) : null}
    </>
  );
}
