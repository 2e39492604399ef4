import { useFonts, type FontFamilyDefinition } from 'expo-font';
import bold from '@/assets/fonts/Roboto-Bold.ttf';
import boldItalic from '@/assets/fonts/Roboto-BoldItalic.ttf';
import italic from '@/assets/fonts/Roboto-Italic.ttf';
import lightItalic from '@/assets/fonts/Roboto-LightItalic.ttf';
import medium from '@/assets/fonts/Roboto-Medium.ttf';
import regular from '@/assets/fonts/Roboto-Regular.ttf';
import semiBold from '@/assets/fonts/Roboto-SemiBold.ttf';
import { lightTheme } from './lightTheme';

// Only the faces that screens draw. Any other weight falls to the nearest of these.
const families: FontFamilyDefinition[] = [
  {
    fontFamily: lightTheme.fonts.body,
    fontDefinitions: [
      { path: regular, weight: 400 },
      { path: medium, weight: 500 },
      { path: semiBold, weight: 600 },
      { path: bold, weight: 700 },
    ],
  },
  {
    fontFamily: lightTheme.fonts.italic,
    fontDefinitions: [
      { path: lightItalic, weight: 300, style: 'italic' },
      { path: italic, weight: 400, style: 'italic' },
      { path: boldItalic, weight: 700, style: 'italic' },
    ],
  },
];

/** True once text can be drawn: in the app's fonts, or in the system's if those failed to load. */
export function useAppFonts(): boolean {
  const [loaded, error] = useFonts(families);
  return loaded || error !== null;
}
