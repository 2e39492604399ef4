import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { Block } from '@/app/ui/layout/Block';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, Navigation, strings } from '@/app/vocabulary';
import { ActiveState } from './ActiveState';
import { MfaNote } from './MfaNote';
import { SettingButton } from './SettingButton';
import type { MfaStatus } from './useMfaStatus';
import { useToggleMfa } from './useToggleMfa';

const { SECURITY } = strings;

interface MfaSettingsProps {
  status: MfaStatus;
  /** The user may just have turned MFA on or off, so the state held is not shown. */
  reloading: boolean;
  refetch: () => Promise<MfaStatus | undefined>;
}

export function MfaSettings({ status, reloading, refetch }: MfaSettingsProps) {
  const navigation = useAppNavigation();
  const { openModal } = useOverlay();
  const toggleMfa = useToggleMfa(status, refetch);
  const isActive = Boolean(status.mfaEnabled);

  const editPhone = () => navigation.navigate(Navigation.EditMobilePhone);
  const warnThenEditPhone = () =>
    openModal({
      title: SECURITY.MFA_PHONE_MODAL_TITLE,
      message: SECURITY.MFA_PHONE_MODAL_MESSAGE,
      buttonText: SECURITY.MFA_PHONE_MODAL_BUTTON,
      onPress: editPhone,
    });

  return (
    <>
      <CustomText unmask bold mb1 loading={reloading}>
        {formatString(SECURITY.MFA_STATUS, <ActiveState isActive={isActive} />)}
      </CustomText>
      <Block isTouchableOpacity mb1 onPress={isActive ? warnThenEditPhone : editPhone}>
        <CustomText>
          {SECURITY.PHONE_NUMBER}
          <CustomText noContainer lightItalic underline>
            {SECURITY.EDIT}
          </CustomText>
        </CustomText>
        {status.phoneNumber ? <CustomText light>{status.phoneNumber}</CustomText> : null}
      </Block>
      <SettingButton
        testID="mfaButton"
        title={isActive ? SECURITY.TURN_OFF : SECURITY.TURN_ON}
        loading={reloading}
        showSpinner={false}
        onPress={toggleMfa}
      />
      {isActive && <MfaNote />}
    </>
  );
}
