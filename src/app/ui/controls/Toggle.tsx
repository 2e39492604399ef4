import { StyleSheet } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { SwitchTrack } from './SwitchTrack';

interface ToggleProps {
  title: string;
  subText?: string;
  subTextColor?: string;
  isToggledOn: boolean;
  onToggle?: (isOn: boolean) => void;
  loading?: boolean;
  disabled?: boolean;
  /** Says why, while the row is disabled. */
  disabledText?: string;
  onDisabledPress?: () => void;
  withDivider?: boolean;
  testID?: string;
}

/** A settings row with a switch. The whole row is the control. */
export function Toggle({
  title,
  subText,
  subTextColor,
  isToggledOn,
  onToggle,
  loading,
  disabled,
  disabledText,
  onDisabledPress,
  withDivider,
  testID,
}: ToggleProps) {
  const { colors } = useTheme();

  function press() {
    if (disabled) onDisabledPress?.();
    else if (!loading) onToggle?.(!isToggledOn);
  }

  return (
    <Pressable
      role="switch"
      aria-label={title}
      aria-checked={isToggledOn}
      aria-busy={loading}
      accessibilityHint={(disabled && disabledText) || subText}
      disabled={disabled && !onDisabledPress}
      testID={testID}
      onPress={press}
    >
      <Block row alignCenter justifyBetween mt3 mb1 mx2>
        <CustomText bold large containerStyle={styles.title}>
          {title}
        </CustomText>
        <SwitchTrack isOn={isToggledOn} dimmed={disabled} />
      </Block>
      <Block mx2 divider={withDivider} pb2={withDivider}>
        {subText ? <CustomText color={subTextColor}>{subText}</CustomText> : null}
        {disabled && disabledText ? (
          <CustomText italic mt2 color={colors.accent5}>
            {disabledText}
          </CustomText>
        ) : null}
      </Block>
    </Pressable>
  );
}

const styles = StyleSheet.create({ title: { width: '75%' } });
