import type { ComponentProps } from 'react';
import { Keyboard } from 'react-native';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { strings } from '@/app/vocabulary';
import { StepLayout } from './StepLayout';
import { StepSupportLink } from './StepSupportLink';

const { CONTINUE } = strings.BUTTON;

interface ContinueStepProps extends ComponentProps<typeof StepLayout> {
  onContinue: () => unknown;
  showSupportLink?: boolean;
}

/** A step that holds a form: "Continue" is pinned under it, and stands above the keyboard too. */
export function ContinueStep({ onContinue, showSupportLink = true, ...props }: ContinueStepProps) {
  return (
    <StepLayout
      toolbarButton={
        <ToolbarButton testID="continueToolbarButton" title={CONTINUE} onPress={onContinue} />
      }
      pinnedBottomComponent={
        <Pressable accessible={false} tabIndex={-1} onPress={() => Keyboard.dismiss()}>
          <AppButton py1 testID="continueButton" title={CONTINUE} onPress={onContinue} />
          {showSupportLink && <StepSupportLink />}
        </Pressable>
      }
      {...props}
    />
  );
}
