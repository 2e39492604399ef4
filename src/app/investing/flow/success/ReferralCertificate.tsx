import { StyleSheet } from 'react-native';
import { offerAmounts } from '@/app/frame/referrals/offerAmounts';
import { useReferral } from '@/app/frame/referrals/useReferral';
import { CorbelBadgeIllustration } from '@/app/ui/artwork/CorbelBadgeIllustration';
import { LaurelLeftIllustration } from '@/app/ui/artwork/LaurelLeftIllustration';
import { LaurelRightIllustration } from '@/app/ui/artwork/LaurelRightIllustration';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, strings } from '@/app/vocabulary';
import { getLabelFontSize, getLabelMoney } from './certificateLabel';

const copy = strings.REFERRAL_CERTIFICATE;
const CREAM = '#FBF8EE';

const productDescription = (
  <>
    <CustomText unmask large bold textCenter>
      {copy.CORBEL_PRODUCT_NAME}
    </CustomText>
    <CustomText unmask light textCenter>
      {copy.CORBEL_PRODUCT_DESCRIPTION}
    </CustomText>
  </>
);

interface ReferralCertificateProps {
  investmentAmountCents: number;
  onPress: () => void;
}

/** Repeats the amount invested, and invites the investor to refer a friend. */
export function ReferralCertificate({ investmentAmountCents, onPress }: ReferralCertificateProps) {
  const { campaign } = useReferral();
  if (!campaign) return null;

  const fontSize = getLabelFontSize(investmentAmountCents);
  const { reward, threshold } = offerAmounts(campaign);

  return (
    <Touchable onPress={onPress} style={styles.card}>
      <CorbelBadgeIllustration style={styles.badge} />
      <Block row alignCenter justifyCenter fullWidth>
        <LaurelLeftIllustration style={styles.laurel} />
        <CustomText bold textCenter isAdaptive={false} style={[styles.amount, { fontSize }]}>
          {getLabelMoney(investmentAmountCents)}
        </CustomText>
        <LaurelRightIllustration style={styles.laurel} />
      </Block>
      {productDescription}
      <Block fullWidth style={styles.offer}>
        <Block divider my2 />
        <CustomText unmask large bold>
          {formatString(copy.TITLE, reward)}
        </CustomText>
        <CustomText unmask light regular mt1 style={styles.terms}>
          {formatString(copy.BODY, reward, threshold)}
        </CustomText>
      </Block>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 220,
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 24,
    borderRadius: 24,
    backgroundColor: CREAM,
  },
  badge: { width: 84, height: 84, marginBottom: -16 },
  // The laurels give way to a long amount on a narrow screen.
  laurel: { width: 72, height: 92, flexShrink: 1 },
  amount: { maxWidth: 225, lineHeight: 70 },
  offer: { maxWidth: 311.5 },
  terms: { maxWidth: 302, fontSize: 16, lineHeight: 20 },
});
