import { createContext, use, useState, type ReactNode } from 'react';
import { defaultTheme } from './defaultTheme';
import type { lightTheme } from './lightTheme';
import { Theme } from './Theme';

export interface ThemeTokens {
  theme: Theme;
  colors: typeof defaultTheme.colors;
  sizes: typeof defaultTheme.sizes;
  fonts: typeof defaultTheme.fonts & Partial<typeof lightTheme.fonts>;
}

type ThemeOverrides = { [Field in keyof ThemeTokens]?: Partial<ThemeTokens[Field]> };

interface ThemeContextValue extends ThemeTokens {
  isLightTheme: boolean;
  setTheme: (theme: ThemeOverrides) => void;
}

const ThemeContext = createContext<ThemeContextValue | null>(null);

function mergeOverDefault(overrides: ThemeOverrides = {}): ThemeTokens {
  return {
    theme: overrides.theme ?? defaultTheme.theme,
    colors: { ...defaultTheme.colors, ...overrides.colors },
    sizes: { ...defaultTheme.sizes, ...overrides.sizes },
    fonts: { ...defaultTheme.fonts, ...overrides.fonts },
  };
}

interface ThemeProviderProps {
  /** Read once. Later changes go through `setTheme`. */
  theme?: ThemeOverrides;
  children: ReactNode;
}

export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  const [tokens, setTokens] = useState(() => mergeOverDefault(theme));
  const value: ThemeContextValue = {
    ...tokens,
    isLightTheme: tokens.theme === Theme.Light,
    setTheme: (next) => setTokens(mergeOverDefault(next)),
  };

  return <ThemeContext value={value}>{children}</ThemeContext>;
}

export function useTheme(): ThemeContextValue {
  const value = use(ThemeContext);
  if (!value) throw new Error('useTheme must be used within a ThemeProvider');
  return value;
}
