import { StyleSheet } from 'react-native';
import { StepOneIcon } from '@/app/ui/icons/StepOneIcon';
import { StepThreeIcon } from '@/app/ui/icons/StepThreeIcon';
import { StepTwoIcon } from '@/app/ui/icons/StepTwoIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';

const { REFER_A_FRIEND } = strings;

export function HowItWorks({ threshold }: { threshold: string }) {
  const { colors, sizes } = useTheme();
  const steps = [
    { Icon: StepOneIcon, text: REFER_A_FRIEND.HOW_IT_WORKS_COPY1 },
    { Icon: StepTwoIcon, text: formatString(REFER_A_FRIEND.HOW_IT_WORKS_COPY2, threshold) },
    { Icon: StepThreeIcon, text: REFER_A_FRIEND.HOW_IT_WORKS_COPY3 },
  ];

  return (
    <Block>
      <CustomText unmask role="heading" large>
        {REFER_A_FRIEND.HOW_IT_WORKS}
      </CustomText>
      {steps.map(({ Icon, text }) => (
        <Block key={text} row mt2>
          <Icon mr2 numberColor={colors.white} style={styles.icon} />
          <CustomText
            unmask
            flex
            maxFontSizeMultiplier={sizes.maxFontMultiplier}
            style={styles.text}
          >
            {text}
          </CustomText>
        </Block>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24, top: -2 },
  text: { lineHeight: 20 },
});
