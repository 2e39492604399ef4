import type { ReactNode } from 'react';
import { useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { ArrowCircleIcon } from './ArrowCircleIcon';
import { SectionTitleRow, type SectionTitleRowProps } from './SectionTitleRow';

interface SectionProps extends SectionTitleRowProps, Omit<BlockProps, 'onPress'> {
  showArrow?: boolean;
  arrowStyle?: StyleProp<ViewStyle>;
  /** Stands in the top right corner, in place of the arrow button. */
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

  return (
    <>
      {divider && <View style={[styles.separator, { width }]} />}
      <Block py3 {...blockProps}>
        <View style={!noFlex && styles.column}>
          <SectionTitleRow {...{ label, labelStyle, loading, onPress, onPressTooltip, balance }} />
          {children}
          {rightComponent ? <View style={styles.corner}>{rightComponent}</View> : null}
          {!rightComponent && onPress && showArrow && (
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

const useStyles = makeStyles(({ colors, sizes }) => ({
  separator: { alignSelf: 'center', borderTopWidth: 1, borderColor: colors.separator },
  column: { flexGrow: 1, flexShrink: 1 },
  corner: { position: 'absolute', top: -4, right: 0, maxWidth: 200, alignItems: 'center' },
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
