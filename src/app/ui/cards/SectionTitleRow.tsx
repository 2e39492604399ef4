import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { ChevronIcon } from './ChevronIcon';
import { InfoIcon } from './InfoIcon';

const HIT_SLOP = { top: 8, bottom: 8 };

export interface SectionTitleRowProps {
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

export function SectionTitleRow({
  label,
  labelStyle,
  loading,
  onPress,
  onPressTooltip,
  balance,
}: SectionTitleRowProps) {
  const { sizes } = useTheme();
  const onPressRow = onPress ?? onPressTooltip;

  const title = label ? (
    <CustomText
      role="heading"
      xlarge
      shrink
      loading={loading}
      maxFontSizeMultiplier={1.4}
      style={labelStyle}
    >
      {label}
    </CustomText>
  ) : null;

  if (!onPressRow) {
    return (
      <Block row alignCenter justifyBetween style={styles.row}>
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
    <Block row alignCenter style={styles.row}>
      <Block shrink isTouchableOpacity aria-label={label} hitSlop={HIT_SLOP} onPress={onPressRow}>
        {title}
      </Block>
      {onPressTooltip && (
        <Block
          isTouchableOpacity
          px1
          aria-label="More information"
          hitSlop={14}
          onPress={onPressTooltip}
        >
          <InfoIcon size={sizes.base * 2} />
        </Block>
      )}
      {/* The rest of the row answers like the title, without holding one control in another. */}
      <Touchable
        aria-hidden
        tabIndex={-1}
        hitSlop={HIT_SLOP}
        onPress={onPressRow}
        style={styles.restOfRow}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { flexGrow: 1, flexShrink: 1 },
  balance: { marginLeft: 'auto' },
  restOfRow: { flexGrow: 1, alignSelf: 'stretch' },
});
