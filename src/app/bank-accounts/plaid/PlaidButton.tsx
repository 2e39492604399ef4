import { AppButton } from '@/app/ui/buttons/AppButton';
import { PlaidButtonIcon } from '@/app/ui/icons/PlaidButtonIcon';
import { PlaidOptionIcon } from '@/app/ui/icons/PlaidOptionIcon';
import { strings } from '@/app/vocabulary';
import { SelectionOption } from '../linking/SelectionOption';
import { usePlaidLink, type PlaidLinkOptions } from './usePlaidLink';

const { LINK_BANK_ACCOUNT } = strings;

interface PlaidButtonProps extends PlaidLinkOptions {
  /** A full-width button in place of the option card. */
  isBottomButton?: boolean;
  /** The first token is on its way, or the chosen bank waits to be linked. */
  busy?: boolean;
  testID?: string;
}

export function PlaidButton({ isBottomButton, busy, testID, ...options }: PlaidButtonProps) {
  const openPlaidLink = usePlaidLink(options);

  return isBottomButton ? (
    <AppButton
      px5
      testID={testID}
      title={LINK_BANK_ACCOUNT.PLAID_BUTTON_CTA}
      icon={<PlaidButtonIcon />}
      loading={busy}
      onPress={openPlaidLink}
    />
  ) : (
    <SelectionOption
      testID={testID}
      label={LINK_BANK_ACCOUNT.ADD_WITH_INSTANT}
      detail={LINK_BANK_ACCOUNT.ADD_WITH_INSTANT_SUB}
      icon={<PlaidOptionIcon />}
      loading={busy}
      busy={busy}
      onPress={openPlaidLink}
    />
  );
}
