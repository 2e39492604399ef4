import { PromoBanner } from '@/app/ui/banners/PromoBanner';
import { TextInput } from '@/app/ui/inputs/text/TextInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { PromoBannerIcon, strings } from '@/app/vocabulary';
import { ContinueStep } from '../steps/ContinueStep';
import { useNextStep } from '../steps/useNextStep';
import { useReferralField } from './useReferralField';
import { useWaitForActiveCustomer } from './useWaitForActiveCustomer';

const { OPTIONAL, REFERRAL_CODE_LABEL, REFERRAL_CODE_SUCCESS } = strings.CREATE_ACCOUNT;

export function OnboardingReferralCode() {
  const { sizes } = useTheme();
  const { moveOn, hasMovedOn } = useNextStep();
  const field = useReferralField();
  const wait = useWaitForActiveCustomer({ onActiveCustomer: moveOn });

  function submit() {
    if (!hasMovedOn() && field.validate()) wait.setCanCheckActiveCustomer(true);
  }

  return (
    <ContinueStep
      lockBottomButton
      message={strings.SIGN_UP.REFERRAL_CODE.CHAT_MESSAGE}
      loading={field.isEstablishing || wait.loading}
      onContinue={submit}
    >
      {field.hasSession ? (
        <PromoBanner
          isReferral
          noPadding
          mt1
          icon={PromoBannerIcon.GIFT_BOX_SHAKE}
          message={REFERRAL_CODE_SUCCESS}
        />
      ) : (
        <Block mt1 style={{ maxWidth: sizes.referralCodeInput }}>
          <TextInput
            {...field.inputProps}
            testID="referralCodeInput"
            label={REFERRAL_CODE_LABEL}
            labelDecorator={OPTIONAL}
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="next"
            submitBehavior="submit"
            isError={Boolean(field.error)}
          />
          <TextInputHint errorHint errorText={field.error} />
        </Block>
      )}
    </ContinueStep>
  );
}
