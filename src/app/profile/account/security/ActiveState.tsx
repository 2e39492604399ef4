import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';

/** "Active" or "Inactive", inside a line of text. */
export function ActiveState({ isActive }: { isActive: boolean }) {
  const { colors } = useTheme();

  return (
    <CustomText unmask noContainer bold color={isActive ? colors.accent3 : colors.error}>
      {isActive ? strings.SECURITY.ACTIVE : strings.SECURITY.INACTIVE}
    </CustomText>
  );
}
