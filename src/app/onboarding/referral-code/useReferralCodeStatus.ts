import { useRef, useState } from 'react';
import { ReferralCodeStatusDocument } from '@/app/api/generated/operations';
import { useLazyApiQuery } from '@/app/frame/requests/useLazyApiQuery';
import { ReferralCodeStatus } from '@/app/vocabulary';
import { normalizeCode } from './referralRules';

export function useReferralCodeStatus() {
  const { query } = useLazyApiQuery(ReferralCodeStatusDocument);
  const [isCodeValid, setIsCodeValid] = useState<boolean>();
  const lastCheck = useRef<{ code: string } | null>(null);

  /** Resolves with undefined when the check fails, or when a later one has taken its place. */
  async function referralCodeStatus(typed: string) {
    const check = { code: normalizeCode(typed) };
    // Pressing "Continue" can check the same code again, and must still find the earlier answer.
    if (check.code !== lastCheck.current?.code) setIsCodeValid(undefined);
    lastCheck.current = check;

    const answer = await query(check).catch(() => undefined);
    if (!answer || lastCheck.current !== check) return undefined;

    const status = answer.referralCodeStatus;
    const isValid =
      status === ReferralCodeStatus.ValidGlobal || status === ReferralCodeStatus.ValidCustom;
    setIsCodeValid(isValid);
    return isValid;
  }

  return { referralCodeStatus, isCodeValid };
}
