import { TextButton } from '@/app/ui/buttons/TextButton';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, strings } from '@/app/vocabulary';

const { VERIFY_ACCOUNT } = strings;

interface PhotoActionsProps {
  hasPhoto: boolean;
  onTake: () => void;
  onChoose: () => void;
}

export function PhotoActions({ hasPhoto, onTake, onChoose }: PhotoActionsProps) {
  if (hasPhoto) {
    return (
      <CustomText unmask textCenter>
        {formatString(
          VERIFY_ACCOUNT.RETRY_IMAGE,
          <CustomText unmask noContainer underline onPress={onTake}>
            {VERIFY_ACCOUNT.RETAKE}
          </CustomText>,
          <CustomText unmask noContainer underline onPress={onChoose}>
            {VERIFY_ACCOUNT.CHOOSE_NEW}
          </CustomText>,
        )}
      </CustomText>
    );
  }

  return (
    <>
      <TextButton unmask large underline onPress={onTake}>
        {VERIFY_ACCOUNT.TAKE_PHOTO}
      </TextButton>
      <TextButton unmask textCenter onPress={onChoose}>
        {formatString(
          VERIFY_ACCOUNT.CHOOSE_PHOTO_COPY,
          <CustomText unmask noContainer underline>
            {VERIFY_ACCOUNT.CHOOSE_PHOTO}
          </CustomText>,
        )}
      </TextButton>
    </>
  );
}
