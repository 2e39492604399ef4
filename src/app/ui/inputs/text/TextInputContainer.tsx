import CircleX from 'lucide-react-native/icons/circle-x';
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { KEEP_FIELD_FOCUS } from './keepFieldFocus';
import { TextInputHint } from './TextInputHint';
import { useInputStyles } from './useInputStyles';

/** The box stands close under the label row. */
const DETAIL_HIT_SLOP = { top: 18, bottom: 8, left: 12, right: 12 };

interface LabelProps {
  label?: ReactNode;
  /** Follows the label in italics, such as "(optional)". */
  labelDecorator?: string;
  labelColor?: string;
  bold?: boolean;
  /** A link at the right of the label row, shown together with `onPress`. */
  detail?: string;
  onPress?: () => void;
}

/** What every field hands on to its frame. */
export interface FrameProps extends LabelProps {
  isError?: boolean;
  /** An error line under the box. */
  error?: string;
  backgroundColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** Offers a clear control while the field has the focus. */
  showX?: boolean;
  onXPress?: () => void;
  /** Moves the clear control to the right, and the error line to the left. */
  leftJustify?: boolean;
  /** When given, true or false, an eye control flips it. */
  hidePassword?: boolean;
  setHidePassword?: (hidePassword: boolean) => void;
}

interface TextInputContainerProps extends FrameProps {
  isFocused?: boolean;
  showBorder?: boolean;
  jumbo?: boolean;
  children: ReactNode;
}

export function TextInputContainer(props: TextInputContainerProps) {
  const { error, isFocused, jumbo, leftJustify, hidePassword, setHidePassword, onXPress } = props;
  const { colors, sizes } = useTheme();
  const { limitedFontScale } = useFontScale();
  const { inputBorder } = useInputStyles();
  const styles = useStyles();

  const PasswordIcon = hidePassword ? Eye : EyeOff;
  const boxColors = {
    borderColor: colors[borderToken(props)],
    backgroundColor: props.backgroundColor ?? colors[jumbo ? 'background' : 'textInputBackground'],
  };

  return (
    <View style={props.containerStyle}>
      {props.label || props.detail ? <LabelRow {...props} /> : null}
      <View>
        <View style={[StyleSheet.absoluteFill, styles.border, inputBorder, boxColors]} />
        {/* In the browser a bare field would be painted under the positioned border. */}
        <View>{props.children}</View>
        {hidePassword !== undefined && (
          <Touchable
            aria-label={hidePassword ? 'Show password' : 'Hide password'}
            onPress={() => setHidePassword?.(!hidePassword)}
            style={[styles.control, styles.eye]}
          >
            <PasswordIcon size={sizes.base * 2 * limitedFontScale} color={colors.bodyText} />
          </Touchable>
        )}
        {props.showX && isFocused && (
          <Touchable
            aria-label="Clear"
            onPress={() => onXPress?.()}
            {...KEEP_FIELD_FOCUS}
            style={[styles.control, styles.clear, leftJustify ? { right: 0 } : { left: 0 }]}
          >
            <CircleX size={sizes.base * 2} color={colors.bodyTextLight} />
          </Touchable>
        )}
      </View>
      {error ? (
        <TextInputHint
          errorHint
          errorText={error}
          style={[!leftJustify && styles.errorAtRight, jumbo && styles.jumboError]}
        />
      ) : null}
    </View>
  );
}

function borderToken({ showBorder = true, isError, isFocused }: TextInputContainerProps) {
  if (!showBorder) return 'clear';
  if (isError) return 'error';
  return isFocused ? 'accent4' : 'clear';
}

function LabelRow({ label, labelDecorator, labelColor, bold, detail, onPress }: LabelProps) {
  return (
    <Block row alignCenter justifyBetween mb1>
      <CustomText unmask flex defaultLineHeight bold={bold} color={labelColor}>
        {label}
        {labelDecorator ? (
          <CustomText unmask noContainer lightItalic defaultLineHeight color={labelColor}>
            {` ${labelDecorator}`}
          </CustomText>
        ) : null}
      </CustomText>
      {detail && onPress ? (
        <Block
          isTouchableOpacity
          role="link"
          testID="inputDetail"
          hitSlop={DETAIL_HIT_SLOP}
          onPress={onPress}
        >
          <CustomText small italic underline>
            {detail}
          </CustomText>
        </Block>
      ) : null}
    </Block>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  border: { pointerEvents: 'none' },
  control: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  eye: { right: 0, width: sizes.base * 6 },
  clear: { width: sizes.base * 4 },
  errorAtRight: { justifyContent: 'flex-end' },
  jumboError: { marginHorizontal: sizes.base * 2 },
}));
