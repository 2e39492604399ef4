/*
 * Lists the investor updates from newest to oldest, each with a dated box above its HTML text.
 */
import { formatInstant, readInstant } from '@/app/ui/format/calendarDay';
import { HtmlText } from '@/app/ui/html/HtmlText';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import type { Loan } from '../Loan';
import { PanelBox } from '../panel/PanelBox';
import { PanelText } from '../panel/PanelText';

/**
 * Where no date can be read, the update counts as time 0 and sinks below those dated after 1970.
 */
const timeOf = ({ lastUpdatedAt }: { lastUpdatedAt: string | null }) =>
  readInstant(lastUpdatedAt)?.getTime() ?? 0;

export function LoanUpdates({ loan }: { loan: Loan }) {
  const { colors } = useTheme();
  // sort works in place, so it is given a copy and the loan's own list keeps its order. Missing
  // updates become an empty list.
  const newestFirst = [...(loan.investorUpdates ?? [])].sort(
    (one, other) => timeOf(other) - timeOf(one),
  );

  return newestFirst.map(({ id, html, lastUpdatedAt }) => (
    <Block key={id} testID="loanUpdate">
      <PanelBox py1>
        <PanelText bold>{strings.LRO_DETAILS.INVESTOR_UPDATE_SECTION_TITLE}</PanelText>
        <PanelText small light>
          {formatInstant(lastUpdatedAt, 'MM/dd/yyyy')}
        </PanelText>
      </PanelBox>
      <Block container py1>
        {html ? <HtmlText html={html} color={colors.bodyTextInverse} /> : null}
      </Block>
    </Block>
  ));
}
