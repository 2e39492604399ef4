import type { ViewStyle } from 'react-native';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import type { ThemeTokens } from '@/app/ui/theme/ThemeProvider';

const ARRANGEMENTS = {
  row: { flexDirection: 'row' },
  col: { flexDirection: 'column' },
  rowReverse: { flexDirection: 'row-reverse' },
  colReverse: { flexDirection: 'column-reverse' },
  alignCenter: { alignItems: 'center' },
  alignStart: { alignItems: 'flex-start' },
  alignEnd: { alignItems: 'flex-end' },
  alignBaseline: { alignItems: 'baseline' },
  alignStretch: { alignItems: 'stretch' },
  justifyCenter: { justifyContent: 'center' },
  justifyStart: { justifyContent: 'flex-start' },
  justifyEnd: { justifyContent: 'flex-end' },
  justifyBetween: { justifyContent: 'space-between' },
  justifyAround: { justifyContent: 'space-around' },
  justifyEvenly: { justifyContent: 'space-evenly' },
  flex: { flex: 1 },
  shrink: { flexShrink: 1 },
  fullWidth: { width: '100%' },
} satisfies Record<string, ViewStyle>;

const SPACINGS = {
  m: 'margin',
  mt: 'marginTop',
  mb: 'marginBottom',
  ml: 'marginLeft',
  mr: 'marginRight',
  mx: 'marginHorizontal',
  my: 'marginVertical',
  p: 'padding',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  pl: 'paddingLeft',
  pr: 'paddingRight',
  px: 'paddingHorizontal',
  py: 'paddingVertical',
} satisfies Record<string, keyof ViewStyle>;

const LEVELS = [1, 2, 3, 4, 5] as const;

type SpacingFlag = `${keyof typeof SPACINGS}${(typeof LEVELS)[number]}`;

/** Direction, alignment, size and spacing. Level n of a spacing flag is n × 8 points: `mt2` is 16. */
export type LayoutFlags = Partial<Record<keyof typeof ARRANGEMENTS | SpacingFlag, boolean>>;

const spacingFlags = Object.entries(SPACINGS).flatMap(([prefix, property]) =>
  LEVELS.map((level) => ({ name: `${prefix}${level}`, property, level })),
);

const flagNames = new Set([...Object.keys(ARRANGEMENTS), ...spacingFlags.map(({ name }) => name)]);

function buildFlagStyles({ sizes }: ThemeTokens) {
  const styles: Record<string, ViewStyle> = { ...ARRANGEMENTS };
  for (const { name, property, level } of spacingFlags) {
    styles[name] = { [property]: level * sizes.base };
  }
  return styles;
}

const useFlagStyles = makeStyles(buildFlagStyles);

/** Splits a component's props into the style that its layout flags ask for, and all the others. */
export function useLayoutFlags<Props extends LayoutFlags>(props: Props) {
  const flagStyles = useFlagStyles();
  const layout: ViewStyle = {};
  const others: Record<string, unknown> = {};

  for (const [name, value] of Object.entries(props)) {
    if (!flagNames.has(name)) others[name] = value;
    else if (value) Object.assign(layout, flagStyles[name]);
  }

  // The compiler cannot follow a split that is made by name.
  return [layout, others as Omit<Props, keyof LayoutFlags>] as const;
}
