import { LockIllustration } from '@/app/ui/artwork/LockIllustration';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { CloseButton } from '@/app/ui/header/CloseButton';
import { ResultHeading } from '@/app/ui/layout/ResultHeading';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';

const { RESULTS, VERIFY_DEPOSITS } = strings;

export function Lockout() {
  const { colors } = useTheme();

  return (
    <ScreenLayout headerLeftComponent={<CloseButton />}>
      <ResultHeading picture={LockIllustration} color={colors.accent2} title={RESULTS.SORRY} />
      <CustomText unmask light>
        {formatString(
          VERIFY_DEPOSITS.LOCKOUT_MESSAGE,
          <SupportLink>{VERIFY_DEPOSITS.CONTACT_SUPPORT}</SupportLink>,
        )}
      </CustomText>
    </ScreenLayout>
  );
}
