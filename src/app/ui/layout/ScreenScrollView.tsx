import type { ComponentRef, ReactNode, Ref } from 'react';
import {
  Animated,
  StyleSheet,
  type ScrollView,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { PullToRefresh } from './PullToRefresh';
import { usePull } from './usePull';

export type ScrollViewHandle = ComponentRef<typeof ScrollView>;

interface ScreenScrollViewProps {
  scrollOffset: Animated.Value;
  onRefresh?: () => unknown;
  contentStyle: StyleProp<ViewStyle>;
  children: ReactNode;
  ref: Ref<ScrollViewHandle>;
}

/** The scrolling body of `ScreenLayout`. */
export function ScreenScrollView({
  scrollOffset,
  onRefresh,
  contentStyle,
  children,
  ref,
}: ScreenScrollViewProps) {
  const { colors } = useTheme();
  const pull = usePull(onRefresh);

  return (
    <Animated.ScrollView
      ref={ref}
      testID="screenScrollView"
      // A keyboard could not otherwise scroll a page that holds no control.
      tabIndex={0}
      style={styles.scrollView}
      contentContainerStyle={[styles.content, contentStyle]}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
        useNativeDriver: true,
      })}
      refreshControl={
        onRefresh && (
          <PullToRefresh {...pull} tintColor={colors.primary} colors={[colors.primary]} />
        )
      }
    >
      {children}
    </Animated.ScrollView>
  );
}

const styles = StyleSheet.create({
  scrollView: { flex: 1 },
  content: { flexGrow: 1 },
});
