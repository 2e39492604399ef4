import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { TextInput } from '@/app/ui/inputs/text/TextInput';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { Block } from '@/app/ui/layout/Block';
import type { ScreenLayoutHandle } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { formatString, strings } from '@/app/vocabulary';
import { StepLayout } from '../steps/StepLayout';
import { StepWordmark } from '../steps/StepWordmark';
import { ProgramDetails } from './ProgramDetails';
import { useCertification } from './useCertification';

const { CHAT_MESSAGE, SUMMIT_INVESTOR_PROGRAM } = strings.SIGN_UP.ACCREDITED_INVESTOR_SIGNATURE;
const { AGREEMENT_SIGNATURE_COPY, SKIPPING_ACCREDITED } = strings.ACCREDITED_INVESTORS;

export function OnboardingAccreditedInvestorSignature() {
  const navigation = useAppNavigation();
  const { limitedFontScale } = useFontScale();
  const { initials, setInitials, error, sign } = useCertification();
  const layout = useRef<ScreenLayoutHandle>(null);

  function submit() {
    // The field, and what is wrong with it, may lie below the fold.
    layout.current?.scrollToEnd();
    sign();
  }

  return (
    <StepLayout
      ref={layout}
      testID="accreditedInvestorScreen"
      headerCenterComponent={<StepWordmark />}
      message={formatString(
        CHAT_MESSAGE,
        <CustomText unmask noContainer inverseColors defaultLineHeight bold>
          {SUMMIT_INVESTOR_PROGRAM}
        </CustomText>,
      )}
      toolbarButton={<ToolbarButton title={strings.BUTTON.SUBMIT} onPress={submit} />}
      pinnedBottomComponent={
        <>
          <AppButton py1 title={strings.BUTTON.SUBMIT} onPress={submit} />
          <TextButton unmask underline textCenter onPress={navigation.goBack}>
            {SKIPPING_ACCREDITED}
          </TextButton>
        </>
      }
    >
      <ProgramDetails />
      <Block row alignCenter mt2>
        <Block mr1 style={{ width: 62 * limitedFontScale }}>
          <TextInput
            testID="signatureInput"
            aria-label="Initials"
            autoCapitalize="characters"
            autoCorrect={false}
            value={initials}
            isError={Boolean(error)}
            onChangeText={setInitials}
            style={styles.initials}
          />
        </Block>
        <CustomText unmask light flex style={styles.copy}>
          {AGREEMENT_SIGNATURE_COPY}
        </CustomText>
      </Block>
      <TextInputHint errorHint errorText={error} isAdaptive={false} />
    </StepLayout>
  );
}

const styles = StyleSheet.create({
  initials: { paddingLeft: 0, paddingRight: 0, textAlign: 'center' },
  copy: { lineHeight: 20 },
});
