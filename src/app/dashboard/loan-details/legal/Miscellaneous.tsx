/*
 * Gathers the legal side of a loan: the agreement link, the project's risks, the closing condition
 * and, where they apply, developer fees and filing information. Apart from the first link, each
 * part goes through Bullets, which turns a list of texts or elements into a nested section.
 * Sentences that mention the offering circular pass through withCircular first, which sets the
 * link inside them.
 */
import type { ReactNode } from 'react';
import { UnorderedListItem } from '@/app/ui/controls/UnorderedListItem';
import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';
import { settings } from '@/platform/settings';
import type { Loan } from '../Loan';
import { PanelSection } from '../panel/PanelSection';
import { LINE_HEIGHT, PanelText } from '../panel/PanelText';
import {
  closingCondition,
  loanAgreementLink,
  offeringCircularLink,
  riskFactorLines,
} from './legalTerms';

const copy = strings.LRO_DETAILS;

/**
 * The circular's link ends the risk list even when the loan names no risks, so that section is
 * never empty. Filing information needs both regA and a non-empty disclosure; the ternary keeps an
 * empty string from ending up as a bare child outside a text element.
 */
export function Miscellaneous({ loan }: { loan: Loan }) {
  return (
    <>
      <Link alignStart mb1 link={loanAgreementLink(loan)}>
        {copy.LOAN_AGREEMENT}
      </Link>
      <Bullets
        title={copy.PROJECT_SPECIFIC_RISK_FACTORS_TITLE}
        items={[
          ...riskFactorLines(loan),
          withCircular(copy.PROJECT_SPECIFIC_RISK_FACTORS_LINK, offeringCircularLink(loan)),
        ]}
      />
      <Bullets title={copy.CLOSING_CONDITIONS_TITLE} items={[closingCondition(loan)]} />
      {loan.primeLroIssuer && (
        <Bullets
          title={copy.DEVELOPER_FEES_TITLE}
          items={[
            copy.DEVELOPER_FEES_PRIME_1,
            copy.DEVELOPER_FEES_PRIME_2,
            copy.DEVELOPER_FEES_PRIME_3,
            withCircular(copy.DEVELOPER_FEES_PRIME_4, settings.DEVELOPER_FEES_CIRCULAR_URL),
          ]}
        />
      )}
      {loan.regA && loan.secBatchDisclosure ? (
        <Bullets title={copy.SEC_FILING_INFORMATION_TITLE} items={[loan.secBatchDisclosure]} />
      ) : null}
    </>
  );
}

/**
 * The address is a parameter because the developer fees point to a different circular than the
 * risks do.
 */
function withCircular(text: string, address: string) {
  return formatString(
    text,
    <Link noContainer defaultLineHeight link={address}>
      {copy.OFFERING_CIRCULAR}
    </Link>,
  );
}

/** The usual link colour is too dark for the panel. */
function Link(props: CustomTextProps) {
  const { colors } = useTheme();
  return <CustomText unmask underline color={colors.gradientLight} {...props} />;
}

/**
 * Items have no id, so their position is the key. An empty item would still get its list item, as
 * only the PanelText inside drops out; riskFactorLines filters such lines beforehand.
 */
function Bullets({ title, items }: { title: string; items: ReactNode[] }) {
  const { colors } = useTheme();

  return (
    <PanelSection nested title={title}>
      {items.map((item, place) => (
        <UnorderedListItem key={place} bulletColor={colors.gray3} lineHeight={LINE_HEIGHT}>
          <PanelText mb1>{item}</PanelText>
        </UnorderedListItem>
      ))}
    </PanelSection>
  );
}
