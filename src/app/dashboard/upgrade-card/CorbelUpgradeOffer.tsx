import { CorbelUpgradeCard } from './CorbelUpgradeCard';
import { useCorbelUpgrade } from './useCorbelUpgrade';

/** The upgrade card, for as long as this automatic account has yet to accept. */
export function CorbelUpgradeOffer({ accountSecureId }: { accountSecureId: string }) {
  const { isOffered, isUpgrading, handleUpgradeToIndex } = useCorbelUpgrade(accountSecureId);
  if (!isOffered) return null;

  return <CorbelUpgradeCard isUpgrading={isUpgrading} onPressUpgrade={handleUpgradeToIndex} />;
}
