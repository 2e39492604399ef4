import { useWindowDimensions } from 'react-native';
import { CheckCircleIcon } from '@/app/ui/icons/CheckCircleIcon';
import { ResultHeading } from '@/app/ui/layout/ResultHeading';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';

export function VerifiedHeading({ title }: { title?: string }) {
  const { width } = useWindowDimensions();

  return (
    <>
      <ResultHeading picture={CheckCircleIcon} pictureWidth={width * 0.3} title={title} />
      <CustomText unmask medium textCenter mb1>
        {strings.VERIFY_ACCOUNT.IDENTITY_VERIFIED}
      </CustomText>
    </>
  );
}
