import { useAffiliateEvent } from '@/app/frame/analytics/useAffiliateEvent';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { AffiliateEventName, formatString, strings } from '@/app/vocabulary';
import { BorderButton } from '../steps/BorderButton';
import { ChoiceStep } from '../steps/ChoiceStep';
import { useStepSubmit } from '../steps/useStepSubmit';
import { useModifyAccreditation } from './useModifyAccreditation';

const copy = strings.SIGN_UP.ACCREDITED;

const EXPLANATION = {
  message: strings.CREATE_ACCOUNT.MODAL_COPY,
  bottomRightLinkText: strings.CREATE_ACCOUNT.LEARN_MORE,
  bottomRightLink: strings.LINKING.INVESTOR_GOV_SITE,
};

export function OnboardingAccredited() {
  const { isAccredited, setIsAccredited } = useSignUpForm();
  const { modifyAccreditation } = useModifyAccreditation();
  const { sendAffiliateEvent } = useAffiliateEvent();
  const { openModal } = useOverlay();
  const { submitStep, busy } = useStepSubmit();

  const answer = (isYes: boolean) =>
    submitStep(async () => {
      if (isYes) void sendAffiliateEvent(AffiliateEventName.AccreditedInvestorSelected);
      await modifyAccreditation({ isAccredited: isYes });
      setIsAccredited(isYes);
    });

  return (
    <ChoiceStep
      message={formatString(
        copy.CHAT_MESSAGE,
        <CustomText unmask noContainer inverseColors defaultLineHeight underline>
          {copy.LEARN_MORE}
        </CustomText>,
      )}
      onMessagePress={() => openModal(EXPLANATION)}
      loading={busy}
    >
      <BorderButton
        testID="accreditedButton"
        title={copy.ACCREDITED_BUTTON}
        subTitle={copy.ACCREDITED_BUTTON_SUBTITLE}
        selected={isAccredited === true}
        onPress={() => answer(true)}
      />
      <BorderButton
        testID="notAccreditedButton"
        title={copy.NOT_ACCREDITED_BUTTON}
        selected={isAccredited === false}
        onPress={() => answer(false)}
      />
    </ChoiceStep>
  );
}
