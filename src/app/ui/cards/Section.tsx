/*
 * Lays out a titled block of content with optional lines above and below it. `onPress` goes to the
 * title row and to the arrow button, not to the whole block, so the children keep their own
 * presses. What stands beside the title depends on `rightComponent`, `onPress` and `showArrow`
 * together.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { ArrowCircleIcon } from './ArrowCircleIcon';
import { SectionTitleRow, type SectionTitleRowProps } from './SectionTitleRow';

interface SectionProps extends SectionTitleRowProps, Omit<BlockProps, 'onPress'> {
  /**
   * False removes only the arrow; the title row still receives `onPress`.
   */
  showArrow?: boolean;
  arrowStyle?: StyleProp<ViewStyle>;
  /** Stands at the right of the title, or under it, in place of the arrow button. */
  rightComponent?: ReactNode;
  bottomDivider?: boolean;
  noFlex?: boolean;
}

export function Section({
  label,
  labelStyle,
  loading,
  onPress,
  onPressTooltip,
  balance,
  showArrow = true,
  arrowStyle,
  rightComponent,
  divider = true,
  bottomDivider,
  noFlex,
  children,
  ...blockProps
}: SectionProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  // The arrow needs something to press and a free place: any truthy `rightComponent` displaces it,
  // even when `showArrow` is true.
  const hasArrow = !rightComponent && Boolean(onPress) && showArrow;

  // The top line is as wide as the window, not the parent, and is centred, so in a narrower,
  // centred parent it spills over both sides equally. It stands outside the `Block`, whose padding
  // therefore does not move it.
  return (
    <>
      {divider && <View style={[styles.separator, { width }]} />}
      <Block py3 {...blockProps}>
        <View style={!noFlex && styles.column}>
          <View style={[styles.top, hasArrow && styles.besideArrow]}>
            <SectionTitleRow
              {...{ label, labelStyle, loading, onPress, onPressTooltip, balance }}
            />
            {rightComponent}
          </View>
          {children}
          {hasArrow && (
            // The title row is the same control, so assistive technology is offered only that.
            <Touchable
              aria-hidden
              tabIndex={-1}
              testID="sectionArrow"
              onPress={onPress}
              style={[styles.arrow, arrowStyle]}
            >
              <ArrowCircleIcon />
            </Touchable>
          )}
        </View>
      </Block>
      {bottomDivider && <Block divider />}
    </>
  );
}

/**
 * `besideArrow` reserves the same 44 that the arrow is wide. The arrow is positioned absolutely
 * and takes no room itself, so if the two differ, a long title can run beneath it.
 */
const useStyles = makeStyles(({ colors, sizes }) => ({
  separator: { alignSelf: 'center', borderTopWidth: 1, borderColor: colors.separator },
  column: { flexGrow: 1, flexShrink: 1 },
  top: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginBottom: sizes.base,
  },
  besideArrow: { paddingRight: 44 },
  arrow: {
    position: 'absolute',
    top: -sizes.base,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
}));
