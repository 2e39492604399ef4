import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextButton } from '@/app/ui/buttons/TextButton';
import { TextInputHint } from '@/app/ui/inputs/text/TextInputHint';
import { strings } from '@/app/vocabulary';

interface ScheduleFormButtonsProps {
  duplicateError: string | undefined;
  onContinue: () => void;
  /** Given when there is a schedule to cancel. */
  onCancel: (() => void) | undefined;
  testID: string;
}

export function ScheduleFormButtons({
  duplicateError,
  onContinue,
  onCancel,
  testID,
}: ScheduleFormButtonsProps) {
  return (
    <>
      {duplicateError ? <TextInputHint errorHint errorText={duplicateError} /> : null}
      <AppButton py1 testID={testID} title={strings.TRANSFERS.CONTINUE} onPress={onContinue} />
      {onCancel && (
        <TextButton unmask underline textCenter onPress={onCancel}>
          {strings.TRANSFERS.CANCEL_RECURRING_TRANSFER}
        </TextButton>
      )}
    </>
  );
}
