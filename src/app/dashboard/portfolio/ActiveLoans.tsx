import { StyleSheet } from 'react-native';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';

export function ActiveLoans({ count }: { count: number | null | undefined }) {
  return (
    <CustomText light maxFontSizeMultiplier={1.2} style={styles.line}>
      {strings.PORTFOLIO_SCREEN.ACTIVE_LOANS}
      <CustomText noContainer bold maxFontSizeMultiplier={1.2}>
        {count}
      </CustomText>
    </CustomText>
  );
}

// Puts the text on the baseline of a section's title, beside which it may stand.
const styles = StyleSheet.create({ line: { paddingTop: 6 } });
