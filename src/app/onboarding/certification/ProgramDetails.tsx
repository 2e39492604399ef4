import { StyleSheet } from 'react-native';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { InfoCard } from '../steps/InfoCard';
import { ExpandableBlock } from './ExpandableBlock';

const copy = strings.ACCREDITED_INVESTORS;

const PERKS = [
  copy.ACCREDITED_PERK_BULLET_1,
  copy.ACCREDITED_PERK_BULLET_2,
  copy.ACCREDITED_PERK_BULLET_3,
];
const CRITERIA = [copy.ELIGIBILITY_BULLET_1, copy.ELIGIBILITY_BULLET_2];

/** What the program offers, who may join it, and what they certify by joining. */
export function ProgramDetails() {
  const { bodyTextLarge } = useTheme().sizes;

  return (
    <>
      <ExpandableBlock bold fontSize={bodyTextLarge} label={copy.ACCREDITED_PERKS}>
        <InfoCard bullets={PERKS} />
      </ExpandableBlock>
      <ExpandableBlock bold fontSize={bodyTextLarge} label={copy.ELIGIBILITY}>
        <CustomText unmask light mb2 style={styles.paragraph}>
          {copy.ELIGIBILITY_DESCRIPTION}
        </CustomText>
        <InfoCard bullets={CRITERIA} />
      </ExpandableBlock>
      <CustomText unmask large bold mb2 role="heading" containerStyle={styles.heading}>
        {copy.ACCREDITED_CERTIFICATION}
      </CustomText>
      <InfoCard>
        <CustomText unmask light style={styles.paragraph}>
          {copy.AGREEMENT_COPY}
        </CustomText>
      </InfoCard>
    </>
  );
}

const styles = StyleSheet.create({ heading: { width: '75%' }, paragraph: { lineHeight: 22 } });
