/*
 * Works out a button's colours from its variant flags and the theme: one function gives the
 * surface's styles, the other the label's colour. Flags can be combined, and each function settles
 * a conflict by the order of its own checks.
 */
import type { ViewStyle } from 'react-native';
import { Theme } from '@/app/ui/theme/Theme';
import type { ThemeTokens } from '@/app/ui/theme/ThemeProvider';

export interface ButtonVariant {
  /** False greys the button and disables it. */
  enabled?: boolean;
  primary?: boolean;
  secondary?: boolean;
  inverse?: boolean;
  /** An outline with no fill. */
  borderButton?: boolean;
  /** One of a row of choices. */
  buttonGroup?: { selected: boolean };
  backgroundColor?: string;
}

/**
 * Later layers override the same keys of earlier ones, so the order of the checks is the
 * precedence. `{ primary: true, enabled: false }` gives three fills, the last of them `gray3`, so
 * the button is grey.
 */
export function buttonSurface(variant: ButtonVariant, { colors }: ThemeTokens): ViewStyle[] {
  const { enabled, primary, secondary, inverse, borderButton, buttonGroup, backgroundColor } =
    variant;
  const layers: ViewStyle[] = [{ backgroundColor: colors.buttonBackground }];

  if (primary) layers.push({ backgroundColor: colors.primary });
  if (secondary) layers.push({ backgroundColor: colors.buttonBackgroundInverse });
  // Leaving `enabled` out counts as enabled.
  if (enabled === false) layers.push({ backgroundColor: colors.gray3 });
  if (borderButton) {
    layers.push({ backgroundColor: colors.clear, borderWidth: 3, borderColor: colors.bodyText });
  }
  if (buttonGroup) {
    layers.push({
      minHeight: 0,
      borderWidth: 1,
      borderColor: buttonGroup.selected ? colors.primary : colors.primaryTranslucent,
      backgroundColor: buttonGroup.selected ? colors.primaryTranslucent : colors.clear,
    });
  }
  // Placed after the grey, so a disabled inverse button keeps its inverse fill.
  if (inverse) layers.push({ backgroundColor: colors.buttonBackgroundInverse });
  if (backgroundColor) layers.push({ backgroundColor });
  return layers;
}

/**
 * Here the first match wins, not the last. `enabled` and `primary` are not consulted, so disabling
 * a button leaves its label's colour alone.
 */
export function buttonLabelColor(variant: ButtonVariant, { theme, colors }: ThemeTokens) {
  if (variant.inverse) return colors.buttonBackground;
  if (variant.borderButton || variant.secondary || theme === Theme.Purple) return colors.bodyText;
  // An unselected choice has no fill, so the white button text would not show on it.
  if (variant.buttonGroup)
    return variant.buttonGroup.selected ? colors.buttonText : colors.bodyText;
  return colors.bodyTextInverse;
}
