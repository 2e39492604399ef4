import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { formatString, strings } from '@/app/vocabulary';
import { CodeField, type CodeFieldProps } from '../verification-code/CodeField';

const { SECURITY } = strings;

interface MfaFormProps {
  isSms: boolean;
  sentTo: string;
  secondsLeft: number;
  loading: boolean;
  field: CodeFieldProps;
  canSwitchChannel: boolean;
  onConfirm: () => void;
  onResend: (options: { bySms: boolean }) => void;
}

export function MfaForm({
  isSms,
  sentTo,
  secondsLeft,
  loading,
  field,
  canSwitchChannel,
  onConfirm,
  onResend,
}: MfaFormProps) {
  const styles = useStyles();

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={isSms ? SECURITY.CHECK_YOUR_TEXT : SECURITY.CHECK_YOUR_EMAIL}
      loading={loading}
      lockBottomButton
      toolbarButton={<ToolbarButton title={SECURITY.CONFIRM} onPress={onConfirm} />}
      pinnedBottomComponent={
        <>
          <AppButton py1 title={SECURITY.CONFIRM} onPress={onConfirm} />
          {canSwitchChannel && (
            <TextButton unmask underline onPress={() => onResend({ bySms: !isSms })}>
              {isSms ? SECURITY.EMAIL_CODE : SECURITY.TEXT_CODE}
            </TextButton>
          )}
        </>
      }
    >
      <CustomText textCenter mt2 px2 style={styles.sentTo}>
        {formatString(SECURITY.MFA_CODE_SENT, sentTo)}
      </CustomText>
      <Block alignCenter justifyCenter style={styles.resend}>
        {secondsLeft > 0 ? (
          <CustomText unmask small light textCenter>
            {formatString(SECURITY.RESEND_COUNTDOWN, secondsLeft)}
          </CustomText>
        ) : (
          <TextButton unmask small underline onPress={() => onResend({ bySms: isSms })}>
            {SECURITY.RESEND_CODE}
          </TextButton>
        )}
      </Block>
      <CodeField {...field} />
    </ScreenLayout>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  sentTo: { lineHeight: 22 },
  // As high as the link, so that the cells stay put when it takes the countdown's place.
  resend: { minHeight: sizes.base * 7 },
}));
