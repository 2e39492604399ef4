/** Names a pending verification, and proves that this device started it. */
export interface VerificationPair {
  secureId?: string | null;
  secureToken?: string | null;
}

export interface VerificationTarget extends VerificationPair {
  accountSecureId?: string | null;
}

function longPair({ secureId, secureToken }: VerificationPair) {
  if (!secureId || !secureToken) return {};
  return {
    contactInformationVerificationSecureId: secureId,
    contactInformationVerificationSecureToken: secureToken,
  };
}

export function resendInput({ accountSecureId, ...pair }: VerificationTarget) {
  return accountSecureId ? { accountSecureId } : longPair(pair);
}

export function emailCompletionInput(verificationCode: string, target: VerificationTarget) {
  const { accountSecureId, secureId, secureToken } = target;
  return {
    verificationCode,
    ...(accountSecureId && { accountSecureId }),
    ...(secureId && secureToken && { secureId, secureToken }),
  };
}

export function smsCompletionInput(verificationCode: string, target: VerificationTarget) {
  const { accountSecureId } = target;
  return { verificationCode, ...(accountSecureId && { accountSecureId }), ...longPair(target) };
}
