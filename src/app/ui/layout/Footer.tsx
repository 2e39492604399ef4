import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Block } from './Block';
import { PageIndicator } from './PageIndicator';

interface FooterProps {
  leftComponent?: ReactNode;
  centerComponent?: ReactNode;
  rightComponent?: ReactNode;
  /** With `paginationCount`, puts page dots in place of `leftComponent`. */
  paginationIndex?: number;
  paginationCount?: number;
  paddingBottom?: number;
  /** Draws a line between the bar and the content that scrolls under it. */
  scrollEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A bottom bar with left, centre and right slots. */
export function Footer({
  leftComponent,
  centerComponent,
  rightComponent,
  paginationIndex,
  paginationCount,
  paddingBottom,
  scrollEnabled,
  style,
}: FooterProps) {
  const { colors, sizes } = useTheme();

  return (
    <Block
      row
      fullWidth
      alignCenter
      justifyBetween
      backgroundColor={colors.headerBackground}
      style={[
        { paddingBottom: paddingBottom || sizes.base * 2 },
        scrollEnabled && { borderTopWidth: 1, borderTopColor: colors.separator },
        style,
      ]}
    >
      {paginationIndex !== undefined && paginationCount !== undefined ? (
        <PageIndicator ml3 count={paginationCount} index={paginationIndex} />
      ) : (
        (leftComponent ?? <Block flex />)
      )}
      {centerComponent ?? <Block flex />}
      {rightComponent ?? <Block flex />}
    </Block>
  );
}
