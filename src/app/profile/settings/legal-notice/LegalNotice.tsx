import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { formatString, Navigation, navigationTitle, strings } from '@/app/vocabulary';

const { SETTINGS } = strings;

const OFFERING_CIRCULARS = [
  { issuer: SETTINGS.LEGAL_P1_STRING, link: SETTINGS.LEGAL_P1_LINK_VAL },
  { issuer: SETTINGS.LEGAL_P2_STRING, link: SETTINGS.LEGAL_P2_LINK_VAL },
  { issuer: SETTINGS.LEGAL_P3_STRING, link: SETTINGS.LEGAL_P3_LINK_VAL },
  { issuer: SETTINGS.LEGAL_AQ_LOANS_1_STRING, link: SETTINGS.LEGAL_AQ_LOANS_1_LINK_VAL },
];

const DISCLOSURES = [
  SETTINGS.LEGAL_P5_STRING,
  SETTINGS.LEGAL_P6_STRING,
  SETTINGS.LEGAL_P7_STRING,
  SETTINGS.LEGAL_P8_STRING,
  SETTINGS.LEGAL_P9_STRING,
  SETTINGS.LEGAL_P10_STRING,
];

export function LegalNotice() {
  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.LegalNotice)}
      topPadding={16}
      contentStyle={{ paddingHorizontal: 24 }}
    >
      <CustomText unmask role="heading" testID="legalNoticeScreen" bold mb2>
        {SETTINGS.LEGAL_HEAD_1}
      </CustomText>
      {OFFERING_CIRCULARS.map(({ issuer, link }, position) => (
        <CustomText key={issuer} unmask={position > 0} mb2 link={link}>
          {issuer}
        </CustomText>
      ))}
      <CustomText unmask bold mb1>
        {SETTINGS.SUBSCRIPTION_AGREEMENT_MESSAGE}
      </CustomText>
      <CustomText unmask mb2 link={SETTINGS.SUBSCRIPTION_AGREEMENT_LINK_URL}>
        {SETTINGS.SUBSCRIPTION_AGREEMENT_LINK}
      </CustomText>
      <CustomText unmask role="heading" bold mb2>
        {SETTINGS.LEGAL_HEAD_2}
      </CustomText>
      <CustomText unmask mb1>
        {formatString(
          SETTINGS.LEGAL_P4_STRING,
          <CustomText unmask noContainer link={SETTINGS.LEGAL_P4_LINK_VAL}>
            {SETTINGS.LEGAL_P4_LINK_STRING}
          </CustomText>,
        )}
      </CustomText>
      {DISCLOSURES.map((paragraph) => (
        <CustomText key={paragraph} unmask mb1>
          {paragraph}
        </CustomText>
      ))}
    </ScreenLayout>
  );
}
