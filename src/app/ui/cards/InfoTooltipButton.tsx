/*
 * Wraps `InfoIcon` in a `Touchable` that is positioned absolutely, so it lies over its parent's
 * content and moves nothing.
 */
import { StyleSheet } from 'react-native';
import { Touchable, type TouchableProps } from '@/app/ui/buttons/Touchable';
import { InfoIcon } from './InfoIcon';

interface InfoTooltipButtonProps extends TouchableProps {
  smallIcon?: boolean;
  color?: string;
}

/** An info button in the top right corner of its parent. */
export function InfoTooltipButton({
  smallIcon,
  color,
  style,
  ...touchableProps
}: InfoTooltipButtonProps) {
  // The label comes before the spread, so a caller can give a more exact one. `smallIcon` shrinks
  // only the drawing: the button stays 44 by 44.
  return (
    <Touchable aria-label="More information" {...touchableProps} style={[styles.button, style]}>
      <InfoIcon size={smallIcon ? 14 : 20} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
