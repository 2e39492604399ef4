import { useEffect, useRef, useState } from 'react';
import { Keyboard, StyleSheet, View, type TextInputInstance } from 'react-native';
import { useApiConfiguration } from '@/app/frame/account-data/useApiConfiguration';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { useFlow } from '@/app/frame/flows/useFlow';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { wholeDollars } from '@/app/ui/format/wholeDollars';
import { BottomSheetAmountInput } from '@/app/ui/inputs/currency/BottomSheetAmountInput';
import { readTypedCents } from '@/app/ui/inputs/currency/readTypedCents';
import { HiddenField } from '@/app/ui/inputs/text/HiddenField';
import { Block } from '@/app/ui/layout/Block';
import type { SheetHandle } from '@/app/ui/overlay/useDueSheet';
import { ApiConfigurations, formatString, strings } from '@/app/vocabulary';
import { StepLayout } from '../steps/StepLayout';
import { StepWordmark } from '../steps/StepWordmark';
import { minimumProjectionCents } from './minimumProjectionCents';
import { useSkipProjection } from './useSkipProjection';

const copy = strings.SIGN_UP.PROJECTION_CHOOSE_AMOUNT;
const PROJECTION_AMOUNT_PRESETS_CENTS = [10_000, 50_000, 100_000, 500_000, 1_000_000];
const KEYBOARD_RISE_MS = 400;

export function SignUpProjectionChooseAmount() {
  const signUp = useSignUpForm();
  const { goToNextStep } = useFlow();
  const skipProjection = useSkipProjection();
  const { apiConfigurationValue } = useApiConfiguration(
    ApiConfigurations.AUTO_INVESTOR_MINIMUM_FIRST_TRANSFER_AMOUNT_DOLLARS,
  );
  const [enteredCents, setEnteredCents] = useState<number>();
  const [isTyped, setIsTyped] = useState(false);
  const sheet = useRef<SheetHandle>(null);
  const keyboardField = useRef<TextInputInstance>(null);
  const sheetTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(sheetTimer.current), []);

  const minimumCents = minimumProjectionCents(apiConfigurationValue);
  const amountCents = enteredCents ?? signUp.amountCents ?? 0;
  const error =
    enteredCents !== undefined && enteredCents < minimumCents
      ? formatString(copy.MINIMUM_FIRST_TRANSFER_AMOUNT_ERROR, wholeDollars(minimumCents))
      : undefined;

  // The keyboard goes first, so that the sheet opens above it in one movement.
  function openSheet() {
    setIsTyped(false);
    keyboardField.current?.focus();
    clearTimeout(sheetTimer.current);
    sheetTimer.current = setTimeout(() => sheet.current?.expand(), KEYBOARD_RISE_MS);
  }

  function typeAmount(cents: number | null) {
    if (cents === null) return;
    setIsTyped(true);
    setEnteredCents(cents);
  }

  function submit(cents: number) {
    setEnteredCents(cents);
    if (cents < minimumCents) return;

    if (cents > 0) signUp.setAmountCents(cents);
    clearTimeout(sheetTimer.current);
    Keyboard.dismiss();
    sheet.current?.close();
    goToNextStep();
  }

  return (
    <Block flex>
      <StepLayout
        headerCenterComponent={<StepWordmark />}
        headerRightComponent={
          <TextButton unmask px2 onPress={skipProjection}>
            {strings.ONBOARDING_SKIP.SKIP_TEXT}
          </TextButton>
        }
        message={copy.CHAT_MESSAGE}
      >
        <View aria-hidden style={styles.hidden}>
          <HiddenField
            ref={keyboardField}
            // On a slow phone people type before the sheet's own field is there.
            value={isTyped && amountCents > 0 ? String(amountCents) : ''}
            onChangeText={(text) => typeAmount(readTypedCents(text))}
            tabIndex={-1}
          />
        </View>
        {PROJECTION_AMOUNT_PRESETS_CENTS.map((cents) => (
          <AppButton
            key={cents}
            inverse
            py1
            title={wholeDollars(cents)}
            style={styles.choice}
            onPress={() => submit(cents)}
          />
        ))}
        <AppButton
          py1
          testID="customAmountButton"
          title={copy.CUSTOM_BUTTON}
          style={styles.choice}
          onPress={openSheet}
        />
      </StepLayout>
      <BottomSheetAmountInput
        ref={sheet}
        amountCents={amountCents}
        error={error}
        isTyped={isTyped}
        onAmountCentsChange={typeAmount}
        onSubmit={() => submit(amountCents)}
        toolbarButton={
          <ToolbarButton
            testID="continueButton"
            title="Submit"
            onPress={() => submit(amountCents)}
          />
        }
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  hidden: { width: 1, height: 1, overflow: 'hidden' },
  choice: { minHeight: 50 },
});
