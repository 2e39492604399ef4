/*
 * Sets the leaf before the lettering on one canvas, each with its own colour and a theme default.
 */
import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, type TintedPictureProps } from './Drawing';
import { Leaf } from './Leaf';

/**
 * One entry per letter. Each begins with an absolute `M`, so the entries can be joined into a
 * single path without shifting one another.
 */
const LETTERS = [
  'M38 28 49 3l11 25M42 20h14',
  'M68 3v25',
  'M92.5 3v25m0-8.5a8.5 8.5 0 1 0-17 0 8.5 8.5 0 0 0 17 0',
  'M100.5 19.5h17a8.5 8.5 0 1 0-2.4 5.9',
  'M125.5 11v17m0-8.5A8.5 8.5 0 0 1 134 11',
  'M156 11v25.5m0-17a8.5 8.5 0 1 0-17 0 8.5 8.5 0 0 0 17 0',
  'M164.5 11v9.5a7.5 7.5 0 0 0 15 0m0-9.5v17',
  'M204 11v17m0-8.5a8.5 8.5 0 1 0-17 0 8.5 8.5 0 0 0 17 0',
  'M211.5 11l8 17m8-17-12 25.5',
];

interface LogoWordmarkProps extends TintedPictureProps {
  /** The colour of the leaf; `color` is the lettering's. */
  color2?: string;
}

export function LogoWordmark({ color, color2, ...props }: LogoWordmarkProps) {
  const { colors } = useTheme();

  // The scale and shift fit the letters to the canvas: the last one's right tip, 227.5, lands at
  // about 218.7, leaving room for half the line within 221.
  return (
    <Drawing canvas={[221, 39]} ink={color ?? colors.black} aria-label="Alderquay" {...props}>
      <Leaf color={color2 ?? colors.primary} transform="translate(0 2.5) scale(.27)" />
      <Path d={LETTERS.join('')} transform="translate(-2 .5) scale(.97)" />
    </Drawing>
  );
}
