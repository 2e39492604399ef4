import { useParseError } from '@/app/frame/errors/useParseError';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { Navigation } from '@/app/vocabulary';
import { links } from '@/platform/links';

interface AddressLinkProps extends CustomTextProps {
  address: string;
  /** What a failure without a text of its own calls the address. */
  kind: 'FAQ' | 'email' | 'phone';
}

/** Opens an address outside the app, and says so when the device cannot. */
export function AddressLink({ address, kind, ...textProps }: AddressLinkProps) {
  const { enqueueSnackbar } = useOverlay();
  const { parseAndLogError } = useParseError(Navigation.InternationalLanding);

  function open() {
    links.open(address).catch((failure: unknown) => {
      enqueueSnackbar({ body: parseAndLogError(failure) || `Failed to open ${kind}` });
    });
  }

  return <CustomText unmask underline {...textProps} onPress={open} />;
}
