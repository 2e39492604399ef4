import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

const FADE_DISTANCE = 32;

interface ScreenHeaderProps {
  left?: ReactNode;
  /** A text is drawn as the title. */
  center?: ReactNode;
  right?: ReactNode;
  below?: ReactNode;
  backgroundColor?: string;
  /** The background shows only once the body has scrolled. */
  fadesIn?: boolean;
  scrollOffset: Animated.Value;
}

/** The top of `ScreenLayout`. With nothing in its slots it only keeps the status bar clear. */
export function ScreenHeader({
  left,
  center,
  right,
  below,
  backgroundColor,
  fadesIn,
  scrollOffset,
}: ScreenHeaderProps) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  const insets = useSafeAreaInsets();
  const hasRow = Boolean(left) || Boolean(center) || Boolean(right);
  const opacity = scrollOffset.interpolate({
    inputRange: [0, FADE_DISTANCE],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });

  return (
    <View style={[{ paddingTop: insets.top }, !fadesIn && { backgroundColor }]}>
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          hasRow && styles.edge,
          fadesIn && { backgroundColor: backgroundColor ?? colors.headerBackground },
          { opacity },
        ]}
      />
      {hasRow && (
        <View style={styles.row}>
          <View style={styles.side}>{left}</View>
          <View style={styles.center}>
            {typeof center === 'string' ? (
              <CustomText
                unmask
                semiBold
                textCenter
                role="heading"
                numberOfLines={2}
                maxFontSizeMultiplier={sizes.maxFontMultiplier}
                style={styles.title}
              >
                {center}
              </CustomText>
            ) : (
              center
            )}
          </View>
          <View style={[styles.side, styles.right]}>{right}</View>
        </View>
      )}
      {below}
    </View>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  edge: { borderBottomWidth: 1, borderBottomColor: colors.separator },
  row: { minHeight: sizes.base * 7, flexDirection: 'row', alignItems: 'center' },
  // The sides share the free space equally, which keeps the title in the middle.
  side: { flex: 1, minWidth: sizes.base * 7, flexDirection: 'row', alignItems: 'center' },
  right: { justifyContent: 'flex-end' },
  center: { flexShrink: 1, alignItems: 'center' },
  title: { fontSize: sizes.headerText, lineHeight: 22 },
}));
