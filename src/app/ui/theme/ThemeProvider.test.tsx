import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { lightTheme } from './lightTheme';
import { makeStyles } from './makeStyles';
import { ThemeProvider, useTheme } from './ThemeProvider';
import { useFontScale } from './useFontScale';

function wrapper({ children }: { children: ReactNode }) {
  return <ThemeProvider theme={lightTheme}>{children}</ThemeProvider>;
}

test('a theme is merged over the default token by token, never over the theme before it', async () => {
  const useStyles = makeStyles(({ colors }) => ({ label: { color: colors.primary } }));
  const { result } = await renderHook(() => ({ ...useTheme(), styles: useStyles() }), { wrapper });
  expect(result.current).toMatchObject({
    isLightTheme: true,
    colors: { primary: '#3B8ADE', success: '#25B074', cardBackground: '#F2F7FD' },
    sizes: { base: 8, bodyText: 14 },
    styles: { label: { color: '#3B8ADE' } },
  });

  await act(() => result.current.setTheme({ colors: { error: '#FF0000' } }));
  expect(result.current).toMatchObject({
    theme: 'marlow',
    isLightTheme: false,
    colors: { primary: '#14A09D', error: '#FF0000' },
    sizes: { bodyText: 16 },
    styles: { label: { color: '#14A09D' } },
  });
});

test.each([
  [0.8, 0.8, 0.5],
  [1, 1, 1],
  [2, 1.2, 1.5],
])(
  'a font scale of %d is limited to %d and scales icons by %d',
  async (fontScale, limited, image) => {
    Dimensions.set({ window: { ...Dimensions.get('window'), fontScale } });
    const { result } = await renderHook(useFontScale, { wrapper });
    expect(result.current.limitedFontScale).toBe(limited);
    expect(result.current.imageScale).toBeCloseTo(image);
  },
);
