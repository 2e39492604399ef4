import { Toggle } from '@/app/ui/controls/Toggle';
import { useEasedLayout } from '@/app/ui/layout/useEasedLayout';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import type { AutoInvestorSettings } from './useAutoInvestorSettings';

const copy = strings.AQ3_SETTINGS;

export function AutoInvestToggle({ settings }: { settings: AutoInvestorSettings }) {
  const { colors } = useTheme();
  const { isAutoInvestOn, setAutoInvest, isSending, sayLocked } = settings;
  // Cancelling the first run pauses the account, and no other run would ever lift that.
  const isLocked = settings.isLocked && isAutoInvestOn;
  const subText = isAutoInvestOn ? copy.AUTO_INVESTING_TOGGLED_ON : copy.AUTO_INVESTING_TOGGLED_OFF;
  useEasedLayout([subText]);

  return (
    <Toggle
      withDivider
      title={copy.AUTO_INVEST}
      subText={subText}
      subTextColor={isAutoInvestOn ? undefined : colors.accent5}
      isToggledOn={isAutoInvestOn}
      onToggle={setAutoInvest}
      disabled={isLocked || isSending}
      disabledText={isLocked ? copy.DISABLED_MESSAGE : undefined}
      onDisabledPress={isLocked ? sayLocked : undefined}
    />
  );
}
