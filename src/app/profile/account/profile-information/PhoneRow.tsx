import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation, strings } from '@/app/vocabulary';

/** The number receives the MFA codes, so it is changed from the security screen. */
export function PhoneRow() {
  const navigation = useAppNavigation();
  const { phoneNumber } = useAccounts();

  return (
    <Block isTouchableOpacity onPress={() => navigation.navigate(Navigation.Security)}>
      <CustomText defaultLineHeight>{strings.SETTINGS.PHONE_NUMBER}</CustomText>
      <Block row alignCenter justifyBetween>
        <CustomText shrink>{phoneNumber}</CustomText>
        <CustomText small italic>
          {strings.SETTINGS.PHONE_NUMBER_NAVIGATION}
        </CustomText>
      </Block>
    </Block>
  );
}
