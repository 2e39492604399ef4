import type { TextStyle } from 'react-native';
import type { ThemeTokens } from '@/app/ui/theme/ThemeProvider';

// In each table a later flag wins over an earlier one.
const SIZES = [
  { flag: 'small', size: 'bodyTextSmall' },
  { flag: 'xsmall', size: 10, boneHeight: 12 },
  { flag: 'large', size: 'bodyTextLarge' },
  { flag: 'xlarge', size: 'bodyTextXLarge' },
  { flag: 'xxlarge', size: 'bodyTextXXLarge', boneHeight: 20 },
  { flag: 'xxxlarge', size: 'bodyTextXXXLarge', boneHeight: 20 },
  { flag: 'jumbo', size: 'bodyTextJumbo', boneHeight: 20 },
] as const;

const ITALICS = [
  { flag: 'italic', fontWeight: 'normal' },
  { flag: 'lightItalic', fontWeight: '300' },
  { flag: 'boldItalic', fontWeight: '700' },
  { flag: 'extraBoldItalic', fontWeight: '800' },
  { flag: 'blackItalic', fontWeight: '900' },
  { flag: 'mediumItalic', fontWeight: '500' },
  { flag: 'semiBoldItalic', fontWeight: '600' },
  { flag: 'thinItalic', fontWeight: '100' },
] as const;

const WEIGHTS = [
  { flag: 'jumbo', font: 'bodyBold', fontWeight: '700' },
  { flag: 'bold', font: 'bodyBold', fontWeight: '700' },
  { flag: 'extraBold', font: 'extraBold', fontWeight: '800' },
  { flag: 'black', font: 'black', fontWeight: '900' },
  { flag: 'medium', font: 'medium', fontWeight: '500' },
  { flag: 'regular', font: 'regular', fontWeight: '400' },
  { flag: 'semiBold', font: 'semiBold', fontWeight: '600' },
  { flag: 'thin', font: 'thin', fontWeight: '100' },
] as const;

const OTHER_FLAGS = [
  'primary',
  'secondary',
  'inverseColors',
  'light',
  'semilight',
  'textCenter',
  'left',
  'right',
  'relative',
  'underline',
  'defaultLineHeight',
] as const;

type TypographyFlag =
  (typeof SIZES | typeof ITALICS | typeof WEIGHTS)[number]['flag'] | (typeof OTHER_FLAGS)[number];

/** `light` and `semilight` are colours, not weights. */
export type TypographyFlags = Partial<Record<TypographyFlag, boolean>>;

type Typography = TypographyFlags & { color?: string; link?: string };

const BASE_LINE_HEIGHT = 28;
const LEADING = 6;

const flagNames = new Set<string>([
  ...[...SIZES, ...ITALICS, ...WEIGHTS].map(({ flag }) => flag),
  ...OTHER_FLAGS,
]);

export function withoutTypographyFlags<Props extends TypographyFlags>(props: Props) {
  const others = Object.entries(props).filter(([name]) => !flagNames.has(name));
  // The compiler cannot follow a split that is made by name.
  return Object.fromEntries(others) as Omit<Props, TypographyFlag>;
}

function textColor(text: Typography, { colors }: ThemeTokens) {
  if (text.link && !text.color) return colors.hyperlink;
  if (text.semilight) return colors.bodyTextSemiLight;
  if (text.color) return text.color;
  if (text.light) return text.inverseColors ? colors.bodyTextLightInverse : colors.bodyTextLight;
  if (text.inverseColors) return colors.bodyTextInverse;
  if (text.secondary) return colors.secondary;
  return text.primary ? colors.primary : colors.bodyText;
}

function textAlign(text: Typography) {
  if (text.right) return 'right';
  if (text.left) return 'left';
  return text.textCenter ? 'center' : undefined;
}

function face(text: Typography, { fonts }: ThemeTokens): TextStyle {
  const italic = ITALICS.findLast(({ flag }) => text[flag]);
  const weight = WEIGHTS.findLast(({ flag }) => text[flag]);
  // The upright family has no slanted faces, so a weight must not take an italic text back to it.
  if (italic) {
    const { fontWeight } = weight && weight.flag !== 'jumbo' ? weight : italic;
    return { fontFamily: fonts[italic.flag], fontStyle: 'italic', fontWeight };
  }
  if (weight) return { fontFamily: fonts[weight.font], fontWeight: weight.fontWeight };
  return { fontFamily: fonts.body };
}

/** The style of a text, and the height of the bone that stands in for it while it loads. */
export function typography(text: Typography, theme: ThemeTokens) {
  const { sizes } = theme;
  const step = SIZES.findLast(({ flag }) => text[flag]);
  const size = step?.size ?? sizes.bodyText;
  const fontSize = typeof size === 'number' ? size : sizes[size];
  const minHeight = fontSize + sizes.textMinHeightIncrement;
  const baseLineHeight = text.defaultLineHeight ? undefined : BASE_LINE_HEIGHT;
  const underlined = text.underline || (text.link && !text.color);

  const style: TextStyle = {
    ...face(text, theme),
    fontSize,
    minHeight,
    lineHeight: step ? fontSize + LEADING : baseLineHeight,
    color: textColor(text, theme),
    textAlign: textAlign(text),
    width: text.relative ? `${sizes.relative}%` : undefined,
    textDecorationLine: underlined ? 'underline' : undefined,
  };
  const boneHeight =
    step && 'boneHeight' in step
      ? step.boneHeight
      : minHeight + sizes.skeletonTextMinHeightIncrement;

  return { style, boneHeight };
}
