import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';

export function MfaNote() {
  return (
    <CustomText unmask lightItalic defaultLineHeight mt2>
      {strings.SECURITY.MFA_NOTE}
    </CustomText>
  );
}
