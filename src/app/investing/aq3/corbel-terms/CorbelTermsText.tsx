import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { formatString, strings } from '@/app/vocabulary';

const { AQ3_SETTINGS: copy, URL } = strings;

/** A sentence whose placeholders become links to the subscription agreement and the offering circular. */
export function CorbelTermsText({
  children,
  ...textProps
}: CustomTextProps & { children: string }) {
  const link = (name: string, address: string) => (
    <CustomText noContainer bold underline small={textProps.small} link={address}>
      {name}
    </CustomText>
  );

  return (
    <CustomText unmask {...textProps}>
      {formatString(
        children,
        link(copy.REIT_SUBSCRIPTION, URL.INDEX_SUBSCRIPTION_AGREEMENT_URL),
        link(copy.REIT_OFFERING_CIRCULAR, URL.INDEX_OFFERING_CIRCULAR_URL),
      )}
    </CustomText>
  );
}
