import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { CheckBox } from '@/app/ui/controls/CheckBox';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { AnalyticsEvent, formatString, strings } from '@/app/vocabulary';
import { useWizardEvents } from '../useWizardEvents';

const { INVESTMENT: copy, URL } = strings;

const ACCOUNT_TERMS = [{ name: 'terms', address: URL.TERMS }];
const OFFERING_TERMS = [
  { name: copy.INVESTOR_AGREEMENT, address: URL.INVESTOR_AGREEMENT_URL },
  { name: copy.LRO_AGREEMENT, address: URL.LRO_AGREEMENT_URL },
  { name: copy.OFFERING_CIRCULAR, address: URL.OFFERING_CIRCULAR_URL },
];

/** The two boxes that must be ticked before a purchase. They stay ticked until sign-out. */
export function Consents() {
  const { authorizeTerms, setAuthorizeTerms, agreeTerms, setAgreeTerms } = useAccounts();

  return (
    <>
      <Consent
        testID="authorizeTermsCheckbox"
        sentence={copy.AUTHORIZE_TERMS_CHECKBOX}
        documents={ACCOUNT_TERMS}
        event={AnalyticsEvent.AgreeToInvestorAccountTerms}
        isGiven={authorizeTerms}
        onChange={setAuthorizeTerms}
      />
      <Consent
        testID="agreeTermsCheckbox"
        sentence={copy.AGREE_TERMS_CHECKBOX}
        documents={OFFERING_TERMS}
        event={AnalyticsEvent.AgreeToOutlinedInvestorTermsLROAgreementAndOfferingCircular}
        isGiven={agreeTerms}
        onChange={setAgreeTerms}
      />
    </>
  );
}

interface ConsentProps {
  testID: string;
  /** It has a placeholder for each document. */
  sentence: string;
  documents: { name: string; address: string }[];
  event: AnalyticsEvent;
  isGiven: boolean;
  onChange: (isGiven: boolean) => void;
}

function Consent({ testID, sentence, documents, event, isGiven, onChange }: ConsentProps) {
  const { sendWizardEvent } = useWizardEvents();
  const links = documents.map(({ name, address }) => (
    <CustomText key={name} noContainer small underline link={address}>
      {name}
    </CustomText>
  ));

  function toggle() {
    sendWizardEvent(event);
    onChange(!isGiven);
  }

  return (
    <Block row alignCenter mt2>
      <CheckBox
        testID={testID}
        aria-label={formatString(sentence, ...documents.map(({ name }) => name))}
        isChecked={isGiven}
        onPress={toggle}
      />
      <CustomText unmask small flex ml2>
        {formatString(sentence, ...links)}
      </CustomText>
    </Block>
  );
}
