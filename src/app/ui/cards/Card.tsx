/*
 * Lays out a panel with an optional heading, the children and an optional action button in one
 * column. The badge and the tooltip button are placed outside that column, over the panel, so they
 * take no room from the content. Props that the card does not use itself pass through to the
 * panel's `Block`.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { InfoTooltipButton } from './InfoTooltipButton';

/** `onPress`, `loading` and `testID` belong to the action button; the card is never pressable. */
interface CardProps extends BlockProps {
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  /** Together with `onPress`, adds an action button under the content. */
  buttonTitle?: string;
  /**
   * Passed on as the action button's `primary`; without that button it has no effect, and nor do
   * `loading` and `testID`.
   */
  buttonPrimary?: boolean;
  /**
   * Adds the info button in the corner; without a handler there is none.
   */
  onPressTooltip?: () => void;
  newPromoCardAlert?: boolean;
  /**
   * Takes growing and shrinking away from the content column, leaving its height to the content.
   */
  noFlex?: boolean;
  /** For the panel, over its own defaults. */
  blockProps?: BlockProps;
}

export function Card({
  label,
  labelStyle,
  inverseColors,
  onPress,
  buttonTitle,
  buttonPrimary,
  loading,
  testID,
  onPressTooltip,
  newPromoCardAlert,
  backgroundColor,
  noFlex,
  blockProps,
  children,
  ...panelProps
}: CardProps) {
  // Needed for the panel's default fill and the tooltip icon; `inverseColors` switches that icon
  // and the heading, but does not reach the panel.
  const { colors } = useTheme();
  const styles = useStyles();

  // The order of the spreads sets the precedence: `blockProps` overrides the defaults, and a prop
  // given to the card directly overrides `blockProps`. `backgroundColor` is the exception: it is
  // taken out of the direct props and applied first, so one in `blockProps` beats it.
  return (
    <Block
      mt3
      p2
      corner={16}
      backgroundColor={backgroundColor ?? colors.cardBackground}
      {...blockProps}
      {...panelProps}
    >
      <Block style={!noFlex && styles.column}>
        {label ? (
          <CustomText role="heading" xlarge inverseColors={inverseColors} style={labelStyle}>
            {label}
          </CustomText>
        ) : null}
        {children}
        {onPress && buttonTitle ? (
          <AppButton
            mt1
            title={buttonTitle}
            primary={buttonPrimary}
            loading={loading}
            testID={testID}
            onPress={onPress}
            containerStyle={styles.buttonContainer}
            style={styles.button}
          />
        ) : null}
      </Block>
      {newPromoCardAlert && (
        <Block alignCenter justifyCenter corner={16} style={styles.badge}>
          <CustomText inverseColors defaultLineHeight style={styles.badgeText}>
            New!
          </CustomText>
        </Block>
      )}
      {onPressTooltip && (
        <InfoTooltipButton
          onPress={onPressTooltip}
          color={inverseColors ? colors.bodyTextInverse : colors.bodyText}
        />
      )}
    </Block>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  // Growing from its content, unlike `flex: 1`, cannot collapse in a parent of unknown height.
  column: { flexGrow: 1, flexShrink: 1 },
  buttonContainer: { width: '50%', paddingVertical: 0 },
  button: { minHeight: 44 },
  badge: {
    position: 'absolute',
    top: 15,
    right: 10,
    minWidth: 55,
    minHeight: 33,
    backgroundColor: colors.accent3,
  },
  badgeText: { fontSize: 14 },
}));
