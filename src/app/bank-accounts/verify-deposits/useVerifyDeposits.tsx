import { VerifyMicroDepositsDocument } from '@/app/api/generated/operations';
import { bankAccountStatus } from '@/app/frame/accounts/bankAccountStatus';
import { getAchTrustline } from '@/app/frame/accounts/trustlines';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useStayOnScreen } from '@/app/frame/navigation/useStayOnScreen';
import { useWhenInView } from '@/app/frame/navigation/useWhenInView';
import type { RequestFailure } from '@/app/frame/requests/RequestFailure';
import { useRecaptchaMutation } from '@/app/frame/requests/useRecaptchaMutation';
import { useSubmitGuard } from '@/app/frame/requests/useSubmitGuard';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import {
  AnalyticsEvent,
  BankAccountStatus,
  ErrorCode,
  formatString,
  ModalRequestState,
  Navigation,
  strings,
} from '@/app/vocabulary';
import { useSelectedBank } from '../linking/useSelectedBank';
import type { DepositAmounts } from './depositAmountsSchema';

/** Sends the two amounts. The backend counts the attempts, so each press must spend one at most. */
export function useVerifyDeposits() {
  const { account, refetchAccounts } = useAccounts();
  const { bank, reloadBank } = useSelectedBank();
  const { sendEvent } = useAnalytics();
  const { openModal } = useOverlay();
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const { mutate } = useRecaptchaMutation(VerifyMicroDepositsDocument, {
    screen: Navigation.VerifyDeposits,
  });
  const { submit, locked } = useSubmitGuard();
  useStayOnScreen(locked);

  async function send(amounts: DepositAmounts) {
    const trustlineId = bank.achTrustlineId ?? (await reloadBank())?.achTrustlineId;
    if (!trustlineId) throw new Error('The bank to verify is not known');

    void sendEvent(AnalyticsEvent.MDLinkBankAccountSubmission);
    return mutate({ input: { trustlineId: Number(trustlineId), ...amounts } });
  }

  function startTransfer() {
    void refetchAccounts();
    navigation.resetToTabs({ name: Navigation.TransferFlow });
  }

  // The answer to the right amounts can be lost, so a bank that has become active tells it too.
  const isActive = bankAccountStatus(getAchTrustline(account)) === BankAccountStatus.Active;
  useWhenInView(isActive && !locked, startTransfer);

  function showMismatch() {
    const message = strings.MANAGE_ACCOUNTS.MICRO_DEPOSIT_VERIFICATION_FAILED;
    openModal({
      image: ModalRequestState.ERROR,
      title: strings.ERROR.OOPS,
      message: formatString(message, <SupportLink color={colors.hyperlink} />),
      announcement: formatString(message, strings.INVESTMENT.CONTACT_US),
    });
  }

  function showFailure({ handled, codes, kind, text }: RequestFailure) {
    if (handled) return;
    if (codes.includes(ErrorCode.MicroDepositsMaxAttempts)) {
      return navigation.navigate(Navigation.Lockout);
    }
    if (codes.includes(ErrorCode.ValidationsFailed)) return showMismatch();

    const title = kind === 'transport' ? strings.RESULTS.TRY_AGAIN : undefined;
    navigation.navigate(Navigation.Error, { message: text, title });
  }

  async function verifyDeposits(amounts: DepositAmounts) {
    await submit(() => send(amounts), { onSuccess: startTransfer, onFailure: showFailure });
  }

  return { verifyDeposits, busy: locked };
}
