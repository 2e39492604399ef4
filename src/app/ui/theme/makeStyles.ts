import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';
import { useTheme, type ThemeTokens } from './ThemeProvider';

/**
 * Makes a hook that gives styles built from the theme. They are built once for each theme, however
 * many components use them.
 *
 *     const useStyles = makeStyles(({ colors }) => ({ card: { backgroundColor: colors.gray1 } }));
 */
export function makeStyles<Styles extends Record<string, ViewStyle | TextStyle | ImageStyle>>(
  build: (theme: ThemeTokens) => Styles,
): () => Styles {
  const built = new WeakMap<ThemeTokens, Styles>();

  function stylesFor(theme: ThemeTokens) {
    const styles = built.get(theme) ?? StyleSheet.create(build(theme));
    built.set(theme, styles);
    return styles;
  }

  return function useStyles() {
    return stylesFor(useTheme());
  };
}
