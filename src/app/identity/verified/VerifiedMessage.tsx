import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { CheckCircleIcon } from '@/app/ui/icons/CheckCircleIcon';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { StatusMessage } from '../layout/StatusMessage';

/** The good news, with what comes next as its children. */
export function VerifiedMessage({ title, children }: { title?: string; children: ReactNode }) {
  const { colors } = useTheme();
  const width = useWindowDimensions().width * 0.3;

  return (
    <StatusMessage
      picture={<CheckCircleIcon color={colors.largeIcon} style={{ width }} />}
      title={title}
      titleColor={colors.largeIcon}
    >
      <CustomText unmask medium textCenter mb1>
        {strings.VERIFY_ACCOUNT.IDENTITY_VERIFIED}
      </CustomText>
      {children}
    </StatusMessage>
  );
}
