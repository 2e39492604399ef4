import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { formatString, strings } from '@/app/vocabulary';

const { DISCLAIMER, PRIVACY_POLICY, PRIVACY_POLICY_URL } = strings.LINK_BANK_ACCOUNT;

/** The consent that goes with every offer to link a bank through Plaid. */
export function PlaidDisclaimer(props: CustomTextProps) {
  const { colors } = useTheme();

  return (
    <CustomText unmask small light lightItalic {...props}>
      {formatString(
        DISCLAIMER,
        <CustomText
          noContainer
          small
          lightItalic
          underline
          color={colors.bodyTextLight}
          link={PRIVACY_POLICY_URL}
        >
          {PRIVACY_POLICY}
        </CustomText>,
      )}
    </CustomText>
  );
}
