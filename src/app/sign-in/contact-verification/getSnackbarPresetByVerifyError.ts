import type { SnackbarOptions } from '@/app/ui/overlay/overlayOptions';
import {
  EMAIL_VERIFICATION_INVALID_CODE,
  EMAIL_VERIFICATION_LINK_EXPIRED,
  EMAIL_VERIFICATION_TOO_MANY_ATTEMPTS,
  formatString,
  strings,
} from '@/app/vocabulary';

const { CREATE_ACCOUNT, RESULTS } = strings;

const PRESETS: [serverMessage: string, SnackbarOptions][] = [
  [
    EMAIL_VERIFICATION_LINK_EXPIRED,
    {
      title: CREATE_ACCOUNT.VERIFY_CODE_EXPIRED_ERROR_TITLE,
      body: CREATE_ACCOUNT.VERIFY_CODE_EXPIRED_ERROR,
    },
  ],
  [
    EMAIL_VERIFICATION_TOO_MANY_ATTEMPTS,
    {
      title: RESULTS.ERROR_TITLE,
      body: formatString(
        CREATE_ACCOUNT.VERIFY_TOO_MANY_ATTEMPTS,
        CREATE_ACCOUNT.VERIFY_TOO_MANY_ATTEMPTS_CONTACT_SUPPORT,
      ),
    },
  ],
  [
    EMAIL_VERIFICATION_INVALID_CODE,
    { title: CREATE_ACCOUNT.VERIFY_INVALID_CODE_TITLE, body: CREATE_ACCOUNT.VERIFY_INVALID_CODE },
  ],
];

const UNEXPECTED: SnackbarOptions = {
  title: CREATE_ACCOUNT.VERIFY_CODE_ERROR_TITLE,
  body: CREATE_ACCOUNT.TRY_AGAIN_LATER,
  showSupportLink: true,
  duration: 0,
};

export function getSnackbarPresetByVerifyError({ text }: { text: string }) {
  return PRESETS.find(([serverMessage]) => text.includes(serverMessage))?.[1] ?? UNEXPECTED;
}
