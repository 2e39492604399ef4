import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { strings } from '@/app/vocabulary';

export function StepSupportLink() {
  return (
    <SupportLink primary textCenter noContainer={false} alignCenter py1>
      {strings.LINK_BANK_ACCOUNT.CONTACT_SUPPORT}
    </SupportLink>
  );
}
