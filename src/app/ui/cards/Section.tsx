import type { ReactNode } from 'react';
import {
  useWindowDimensions,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { ArrowCircleIcon } from './ArrowCircleIcon';
import { ChevronIcon } from './ChevronIcon';
import { InfoIcon } from './InfoIcon';

interface TitleRowProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Draws bones in place of the title and the balance. */
  loading?: boolean;
  /** Makes the title row pressable, and adds the arrow button. */
  onPress?: () => void;
  onPressTooltip?: () => void;
  /** Shown at the right of a title row that is not pressable. */
  balance?: string;
}

interface SectionProps extends TitleRowProps, Omit<BlockProps, 'onPress'> {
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
          <TitleRow {...{ label, labelStyle, loading, onPress, onPressTooltip, balance }} />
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

function TitleRow({ label, labelStyle, loading, onPress, onPressTooltip, balance }: TitleRowProps) {
  const { sizes } = useTheme();
  const styles = useStyles();
  const onPressRow = onPress ?? onPressTooltip;

  const title = label ? (
    <CustomText role="heading" xlarge shrink loading={loading} style={labelStyle}>
      {label}
    </CustomText>
  ) : null;

  if (!onPressRow) {
    return (
      <Block row alignCenter justifyBetween mb1>
        {title}
        {balance ? (
          <Block row alignCenter style={styles.balance}>
            <CustomText large bold mr2 loading={loading}>
              {balance}
            </CustomText>
            <ChevronIcon />
          </Block>
        ) : null}
      </Block>
    );
  }

  return (
    <Block row alignCenter mb1>
      <Block shrink isTouchableOpacity aria-label={label} onPress={onPressRow}>
        {title}
      </Block>
      {onPressTooltip && (
        <Block
          isTouchableOpacity
          pl1
          aria-label="More information"
          hitSlop={14}
          onPress={onPressTooltip}
        >
          <InfoIcon size={sizes.base * 2} />
        </Block>
      )}
      {/* The rest of the row answers like the title, without holding one control in another. */}
      <Touchable aria-hidden tabIndex={-1} onPress={onPressRow} style={styles.restOfRow} />
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  separator: { alignSelf: 'center', borderTopWidth: 1, borderColor: colors.separator },
  column: { flexGrow: 1, flexShrink: 1 },
  balance: { marginLeft: 'auto' },
  restOfRow: { flexGrow: 1, alignSelf: 'stretch', minWidth: 44 },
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
