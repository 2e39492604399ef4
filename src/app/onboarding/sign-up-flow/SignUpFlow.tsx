import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { createFlowNavigator } from '@/app/frame/flows/createFlowNavigator';
import { DarkFlag, Navigation } from '@/app/vocabulary';
import { SignUpContactInformation } from '../contact-information/SignUpContactInformation';
import { SignUpContactInformationVerification } from '../contact-verification/SignUpContactInformationVerification';
import { SignUpCreateAccount } from '../create-account/SignUpCreateAccount';
import { SignUpProjectionChooseAmount } from '../projection-preview/SignUpProjectionChooseAmount';
import { SignUpProjectionDisplay } from '../projection-preview/SignUpProjectionDisplay';
import { SignUpProjectionOptIn } from '../projection-preview/SignUpProjectionOptIn';

const Flow = createFlowNavigator();

/** Turns a visitor into a registered user. What they give is kept in the sign-up form. */
export function SignUpFlow() {
  const { skipProjection, isContactInformationVerified } = useSignUpForm();
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const offersPreview = getBooleanFeatureFlag(DarkFlag.IsTryBeforeYouBuyFlowEnabled);

  return (
    <Flow.Navigator>
      {offersPreview && (
        <Flow.Screen name={Navigation.SignUpProjectionOptIn} component={SignUpProjectionOptIn} />
      )}
      {offersPreview && !skipProjection && (
        <Flow.Group>
          <Flow.Screen
            name={Navigation.SignUpProjectionChooseAmount}
            component={SignUpProjectionChooseAmount}
          />
          <Flow.Screen
            name={Navigation.SignUpProjectionDisplay}
            component={SignUpProjectionDisplay}
          />
        </Flow.Group>
      )}
      <Flow.Screen
        name={Navigation.SignUpContactInformation}
        component={SignUpContactInformation}
      />
      {!isContactInformationVerified && (
        <Flow.Screen
          name={Navigation.SignUpContactInformationVerification}
          component={SignUpContactInformationVerification}
        />
      )}
      <Flow.Screen name={Navigation.SignUpCreateAccount} component={SignUpCreateAccount} />
    </Flow.Navigator>
  );
}
