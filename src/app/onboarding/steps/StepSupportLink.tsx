import { SupportFooter } from '@/app/ui/buttons/SupportFooter';
import { strings } from '@/app/vocabulary';

export function StepSupportLink() {
  return <SupportFooter>{strings.LINK_BANK_ACCOUNT.CONTACT_SUPPORT}</SupportFooter>;
}
