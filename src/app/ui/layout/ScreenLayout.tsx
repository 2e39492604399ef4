import { useImperativeHandle, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  Image,
  StyleSheet,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { ScreenHeader } from '@/app/ui/header/ScreenHeader';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AboveKeyboard } from './AboveKeyboard';
import { ScreenBottom, type ScreenBottomProps } from './ScreenBottom';
import { ScreenBusyContext } from './ScreenBusyContext';
import { ScreenScrollView, type ScrollViewHandle } from './ScreenScrollView';

export interface ScreenLayoutHandle {
  scrollTo(position: { y: number; animated?: boolean }): void;
  scrollToEnd(): void;
}

interface ScreenLayoutProps extends ScreenBottomProps {
  headerNavigationTitle?: string;
  headerLeftComponent?: ReactNode;
  /** Takes the title's place. */
  headerCenterComponent?: ReactNode;
  headerRightComponent?: ReactNode;
  /** Fixed under the header's row: a progress bar, say. */
  subHeaderComponent?: ReactNode;
  headerBackgroundColor?: string;
  /** The header's background fades in as the body scrolls. */
  fadeHeaderOpacity?: boolean;
  backgroundColor?: string;
  backgroundImage?: ImageSourcePropType;
  /** Drops the body's 16-point side inset, for content that runs from edge to edge. */
  fullBleed?: boolean;
  /** The room between the header and the body, in points. */
  topPadding?: number;
  contentStyle?: StyleProp<ViewStyle>;
  /** For a body that fits the screen or holds a list that scrolls itself. */
  noScroll?: boolean;
  /** Shows a spinner and swallows presses on everything but the header. */
  loading?: boolean;
  /** Turns on pull to refresh. The indicator stays until what this returns has settled. */
  refreshCallback?: () => unknown;
  testID?: string;
  children?: ReactNode;
  ref?: Ref<ScreenLayoutHandle>;
}

/** The frame of every screen: a header, a body that fills the rest, and what is pinned under it. */
export function ScreenLayout({
  headerNavigationTitle,
  headerLeftComponent,
  headerCenterComponent,
  headerRightComponent,
  subHeaderComponent,
  headerBackgroundColor,
  fadeHeaderOpacity,
  backgroundColor,
  backgroundImage,
  fullBleed,
  topPadding,
  contentStyle,
  noScroll,
  loading = false,
  refreshCallback,
  testID,
  children,
  ref,
  ...bottom
}: ScreenLayoutProps) {
  const { colors, sizes } = useTheme();
  const insets = useSafeAreaInsets();
  const scrollView = useRef<ScrollViewHandle>(null);
  const [scrollOffset] = useState(() => new Animated.Value(0));

  useImperativeHandle(ref, () => ({
    scrollTo: ({ y, animated = true }) => scrollView.current?.scrollTo({ y, animated }),
    scrollToEnd: () => scrollView.current?.scrollToEnd({ animated: true }),
  }));

  const bottomInset = bottom.pinnedBottomComponent ? 0 : insets.bottom;
  const bodyStyle = [
    {
      paddingTop: topPadding ?? sizes.base,
      paddingBottom: bottomInset + (noScroll ? 0 : sizes.base * 2),
      paddingHorizontal: fullBleed ? 0 : sizes.base * 2,
    },
    contentStyle,
  ];

  return (
    <AboveKeyboard
      testID={testID}
      style={[styles.fill, { backgroundColor: backgroundColor ?? colors.background }]}
    >
      {backgroundImage !== undefined && (
        <Image aria-hidden source={backgroundImage} resizeMode="cover" style={styles.backdrop} />
      )}
      <ScreenHeader
        left={headerLeftComponent}
        center={headerCenterComponent ?? headerNavigationTitle}
        right={headerRightComponent}
        below={subHeaderComponent}
        backgroundColor={headerBackgroundColor}
        fadesIn={fadeHeaderOpacity}
        scrollOffset={scrollOffset}
      />
      <View style={styles.fill}>
        <ScreenBusyContext value={loading}>
          {/* Not collapsable: a phone would rebuild the inputs, and lose the focus, as it turns busy. */}
          <View
            aria-busy={loading}
            collapsable={false}
            style={[styles.fill, loading && styles.busy]}
          >
            {noScroll ? (
              <View style={[styles.fill, bodyStyle]}>{children}</View>
            ) : (
              <ScreenScrollView
                ref={scrollView}
                scrollOffset={scrollOffset}
                onRefresh={refreshCallback}
                contentStyle={bodyStyle}
              >
                {children}
              </ScreenScrollView>
            )}
            <ScreenBottom {...bottom} />
          </View>
        </ScreenBusyContext>
        {loading && <Spinner testID="screenBusy" style={StyleSheet.absoluteFill} />}
      </View>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  backdrop: { position: 'absolute', width: '100%', height: '100%' },
  busy: { opacity: 0.5, pointerEvents: 'none' },
});
