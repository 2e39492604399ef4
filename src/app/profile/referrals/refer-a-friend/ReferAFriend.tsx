import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { offerAmounts } from '@/app/frame/referrals/offerAmounts';
import fatherAndChildren from '@/app/images/Png/father_children_white_circle.png';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { useInvitation } from '../useInvitation';
import { HowItWorks } from './HowItWorks';
import { TermsLine } from './TermsLine';

const { REFER_A_FRIEND } = strings;

export function ReferAFriend() {
  const { width } = useWindowDimensions();
  const { campaign, loading, invite } = useInvitation();
  const { reward, threshold } = offerAmounts(campaign);

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.ReferAFriend)}
      pinnedBottomComponent={<TermsLine />}
    >
      <CustomText unmask textCenter m2 style={styles.introduction}>
        {formatString(
          REFER_A_FRIEND.REFER_A_FRIEND_AMOUNT,
          <Amount text={reward} />,
          <Amount text={threshold} />,
        )}
      </CustomText>
      <Image
        aria-hidden
        source={fatherAndChildren}
        resizeMode="contain"
        style={[styles.picture, { width: width / 2 }]}
      />
      <AppButton title={REFER_A_FRIEND.SEND_INVITE} loading={loading} onPress={invite} />
      <HowItWorks threshold={threshold} />
    </ScreenLayout>
  );
}

function Amount({ text }: { text: string }) {
  return (
    <CustomText unmask noContainer bold style={styles.introduction}>
      {text}
    </CustomText>
  );
}

const styles = StyleSheet.create({
  introduction: { fontSize: 16, lineHeight: 22 },
  picture: { height: 200, alignSelf: 'center' },
});
