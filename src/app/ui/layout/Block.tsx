import type { ComponentRef, Ref } from 'react';
import { View, type StyleProp, type ViewProps, type ViewStyle } from 'react-native';
import { Touchable, type TouchableProps } from '@/app/ui/buttons/Touchable';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { Unmasked } from '@/platform/observability';
import { Bone } from './Bone';
import { useLayoutFlags, type LayoutFlags } from './layoutFlags';

export interface BlockProps
  extends LayoutFlags, Omit<ViewProps, 'style'>, Pick<TouchableProps, 'series'> {
  /** Gives the content the screen's standard side inset. */
  container?: boolean;
  /** 88% of the parent's width. */
  relative?: boolean;
  /** 80% of the parent's width. */
  relativeInset?: boolean;
  backgroundColor?: string;
  corner?: number;
  /** A line along the bottom edge; on an empty block, a horizontal rule. */
  divider?: boolean;
  /** Makes the whole block a button. */
  onPress?: () => unknown;
  /** Dims a pressable block while it is pressed. */
  isTouchableOpacity?: boolean;
  /** Draws a placeholder bone in place of the children. */
  loading?: boolean;
  boneStyle?: StyleProp<ViewStyle>;
  /** Picks a bone that shows on a dark background. */
  inverseColors?: boolean;
  /**
   * Lets session replay record the content. Never for personal or financial data. On Android such a
   * block draws no border and no round corner.
   */
  unmask?: boolean;
  /** Wins over the flags. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ComponentRef<typeof View>>;
}

export function Block({
  container,
  relative,
  relativeInset,
  backgroundColor,
  corner,
  divider,
  onPress,
  isTouchableOpacity,
  loading,
  boneStyle,
  inverseColors,
  unmask,
  style,
  children,
  ...props
}: BlockProps) {
  const styles = useStyles();
  const [layout, viewProps] = useLayoutFlags(props);

  const blockStyle = [
    container && styles.container,
    relative && styles.relative,
    relativeInset && styles.relativeInset,
    divider && styles.divider,
    layout,
    backgroundColor !== undefined && { backgroundColor },
    corner !== undefined && { borderRadius: corner },
    style,
  ];

  if (loading) {
    return (
      <View aria-busy testID={viewProps.testID} onLayout={viewProps.onLayout} style={blockStyle}>
        <Bone inverseColors={inverseColors} style={boneStyle} />
      </View>
    );
  }

  if (onPress) {
    return (
      <Touchable
        {...viewProps}
        dims={Boolean(isTouchableOpacity)}
        onPress={onPress}
        style={blockStyle}
      >
        {children}
      </Touchable>
    );
  }

  const Surface = unmask ? Unmasked : View;
  return (
    <Surface {...viewProps} style={blockStyle}>
      {children}
    </Surface>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  container: { paddingHorizontal: sizes.base * 2 },
  relative: { width: `${sizes.relative}%` },
  relativeInset: { width: `${sizes.relativeInset}%` },
  divider: { alignSelf: 'stretch', borderBottomWidth: 1, borderBottomColor: colors.separator },
}));
