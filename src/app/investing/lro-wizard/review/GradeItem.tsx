import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import type { StrategyLoan } from '@/app/api/records';
import { CaretIcon } from '@/app/ui/cards/CaretIcon';
import { DollarText } from '@/app/ui/format/DollarText';
import { Block } from '@/app/ui/layout/Block';
import { gradeColor } from '@/app/ui/loan-grades/gradeColor';
import type { GradeGroup } from '@/app/ui/loan-grades/gradeTypes';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { PickedLoanRow } from './PickedLoanRow';

/** The loans of one grade, folded under their number and their sum. */
export function GradeItem({ item }: { item: GradeGroup<StrategyLoan & { id: string }> }) {
  const { colors } = useTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  const { grade, loans, investingAmountCents } = item;

  function toggle() {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setIsExpanded(!isExpanded);
  }

  return (
    <Block mt1 px2 corner={12} backgroundColor={colors.cardBackgroundLight}>
      <Block
        row
        alignCenter
        isTouchableOpacity
        aria-expanded={isExpanded}
        onPress={toggle}
        style={styles.header}
      >
        <View style={[styles.bar, { backgroundColor: gradeColor(grade) }]} />
        <CustomText medium flex mx2>{`Grade: ${grade} (${loans.length})`}</CustomText>
        <Block alignEnd>
          <DollarText
            shouldRemoveCents
            fontSize={18}
            maxFontSizeMultiplier={1.2}
            amountCents={investingAmountCents}
          />
          <Block row alignCenter>
            <CustomText unmask small light mr1>
              {strings.INVESTMENT.MORE_DETAIL}
            </CustomText>
            <CaretIcon style={isExpanded && styles.turned} />
          </Block>
        </Block>
      </Block>
      {isExpanded &&
        loans.map((loan, index) => (
          <PickedLoanRow key={loan.id} loan={loan} isLast={index === loans.length - 1} />
        ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 76 },
  bar: { width: 4, height: 44, borderRadius: 2 },
  turned: { transform: [{ rotate: '180deg' }] },
});
