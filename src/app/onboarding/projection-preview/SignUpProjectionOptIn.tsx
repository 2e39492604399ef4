import { StyleSheet, View } from 'react-native';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useFlow } from '@/app/frame/flows/useFlow';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, strings } from '@/app/vocabulary';
import { BorderButton } from '../steps/BorderButton';
import { StepLayout } from '../steps/StepLayout';
import { StepWordmark } from '../steps/StepWordmark';
import { useSkipProjection } from './useSkipProjection';

const copy = strings.SIGN_UP.PROJECTION_OPT_IN;

export function SignUpProjectionOptIn() {
  const { setSkipProjection } = useSignUpForm();
  const { goToNextStep } = useFlow();
  const skipProjection = useSkipProjection();

  function tryCalculator() {
    setSkipProjection(false);
    goToNextStep();
  }

  return (
    <StepLayout headerCenterComponent={<StepWordmark />} message={copy.CHAT_MESSAGE}>
      <View style={styles.choices}>
        <BorderButton
          alignLeft
          roundedCorners
          testID="continueButton"
          title={copy.CONTINUE_BUTTON}
          subTitle={copy.CONTINUE_BUTTON_SUBTITLE}
          onPress={tryCalculator}
        />
        <BorderButton
          alignLeft
          roundedCorners
          testID="skipButton"
          title={formatString(
            copy.SKIP_BUTTON,
            <CustomText unmask noContainer medium underline defaultLineHeight>
              {copy.SIGN_UP}
            </CustomText>,
          )}
          subTitle={copy.SKIP_BUTTON_SUBTITLE}
          onPress={skipProjection}
        />
      </View>
    </StepLayout>
  );
}

const styles = StyleSheet.create({ choices: { gap: 16, marginTop: 16 } });
