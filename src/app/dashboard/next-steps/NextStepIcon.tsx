/*
 * Draws the round icon of one onboarding step, with glyph and background chosen from its type and
 * progress. A complete step shows a check mark whatever its type; otherwise the type decides the
 * glyph, with one exception for funds.
 */
import ChartLine from 'lucide-react-native/icons/chart-line';
import Check from 'lucide-react-native/icons/check';
import DollarSign from 'lucide-react-native/icons/dollar-sign';
import Hourglass from 'lucide-react-native/icons/hourglass';
import Mail from 'lucide-react-native/icons/mail';
import MapPin from 'lucide-react-native/icons/map-pin';
import Phone from 'lucide-react-native/icons/phone';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { OnboardingNextStepsState } from '@/app/vocabulary';
import type { Step } from './checklist';

/**
 * Half of this is both the corner radius and the glyph size: 40 gives 20, which makes a full
 * circle.
 */
export const STEP_ICON_SIZE = 40;

const GLYPHS = {
  emailVerified: Mail,
  smsVerified: Phone,
  countryZipProvided: MapPin,
  addedFunds: DollarSign,
  madeInvestment: ChartLine,
};

export function NextStepIcon({ itemType, progressState }: Step) {
  const { colors } = useTheme();
  const isComplete = progressState === OnboardingNextStepsState.Complete;
  // Added funds in progress get an hourglass on the success colour. Other steps in progress keep
  // their usual glyph on the primary colour.
  const isMoneyOnItsWay =
    itemType === 'addedFunds' && progressState === OnboardingNextStepsState.InProgress;
  const UnfinishedGlyph = isMoneyOnItsWay ? Hourglass : GLYPHS[itemType];
  const Glyph = isComplete ? Check : UnfinishedGlyph;

  return (
    <Block
      aria-hidden
      alignCenter
      justifyCenter
      corner={STEP_ICON_SIZE / 2}
      backgroundColor={isComplete || isMoneyOnItsWay ? colors.success : colors.primary}
      style={{ width: STEP_ICON_SIZE, height: STEP_ICON_SIZE }}
    >
      <Glyph size={STEP_ICON_SIZE / 2} color={colors.white} />
    </Block>
  );
}
