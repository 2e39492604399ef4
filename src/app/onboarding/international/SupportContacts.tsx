import type { ReactNode } from 'react';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { AppConstants, strings } from '@/app/vocabulary';
import { AddressLink } from './AddressLink';

const copy = strings.INTERNATIONAL_LANDING;
const LARGEST_SIDE_BY_SIDE_SCALE = 1.4;

export function SupportContacts() {
  return (
    <>
      <SupportLink noContainer={false}>{copy.SUPPORT_CHAT}</SupportLink>
      <ContactLine label="email: ">
        <AddressLink shrink kind="email" address={`mailto:${AppConstants.AQ_SUPPORT_URL}`}>
          {copy.SUPPORT_EMAIL}
        </AddressLink>
      </ContactLine>
      <ContactLine label="phone: ">
        <AddressLink shrink kind="phone" address={`tel://${AppConstants.AQ_SUPPORT_PHONE}`}>
          {copy.SUPPORT_PHONE}
        </AddressLink>
      </ContactLine>
    </>
  );
}

function ContactLine({ label, children }: { label: string; children: ReactNode }) {
  const { fontScale } = useFontScale();

  return (
    <Block mt1 row={fontScale <= LARGEST_SIDE_BY_SIDE_SCALE}>
      <CustomText unmask>{label}</CustomText>
      {children}
    </Block>
  );
}
