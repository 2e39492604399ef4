import CircleCheck from 'lucide-react-native/icons/circle-check';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { isValidElement, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';

const NOT_A_CONTROL = { role: 'alert', accessible: false, tabIndex: -1 } as const;

interface NotificationProps extends BlockProps {
  /** Without it, the children are shown. */
  message?: ReactNode;
  /** Lets session replay record the message, if its wording is fixed. */
  unmask?: boolean;
  /** Says what `onPress` does. The whole strip is the button. */
  actionText?: string;
  /** With `onPress` and no `actionText`, the action reads "Dismiss". */
  dismissible?: boolean;
  /** The message holds a link, so only the action's text is announced as the button. */
  hasLink?: boolean;
  /** A rounded card in place of a full-width banner. */
  isAlert?: boolean;
  isError?: boolean;
  showIcon?: boolean;
  /** For a strip at the very top of a screen. */
  enableUseSafeAreaInsets?: boolean;
}

/** The coloured strip for an error, a pending state or a call to action. */
export function Notification({
  message,
  unmask,
  children,
  onPress,
  actionText,
  dismissible = true,
  hasLink = false,
  isAlert = false,
  isError = true,
  showIcon = true,
  enableUseSafeAreaInsets = false,
  style,
  ...props
}: NotificationProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const insets = useSafeAreaInsets();

  const Icon = isError ? TriangleAlert : CircleCheck;
  const errorColor = isAlert ? colors.accent5 : colors.primaryTranslucent;
  const color = isError ? errorColor : colors.accent3;
  const action = onPress && (actionText || (dismissible && strings.NOTIFICATION.DISMISS));

  return (
    <Block
      row
      alignCenter
      justifyBetween
      testID="notification"
      role={onPress ? 'button' : 'alert'}
      {...(hasLink && NOT_A_CONTROL)}
      onPress={onPress}
      backgroundColor={color}
      style={[
        styles.strip,
        isAlert ? [styles.alert, { borderColor: color }] : styles.banner,
        enableUseSafeAreaInsets && { paddingTop: insets.top },
        style,
      ]}
      {...props}
    >
      {showIcon && (
        <Block aria-hidden m3>
          <Icon size={27} color={colors.bodyTextInverse} />
        </Block>
      )}
      <CustomText
        testID="messageText"
        unmask={unmask}
        inverseColors
        flex
        my1
        ml3={!showIcon}
        style={styles.message}
      >
        {isMessage(message) ? message : children}
      </CustomText>
      {action ? (
        <CustomText
          inverseColors
          bold
          underline
          mx2
          shrink
          {...(hasLink && { role: 'button', onPress })}
        >
          {action}
        </CustomText>
      ) : (
        <Block m2 />
      )}
    </Block>
  );
}

function isMessage(message: ReactNode) {
  return typeof message === 'string' || Array.isArray(message) || isValidElement(message);
}

const useStyles = makeStyles(({ sizes }) => ({
  strip: { paddingVertical: sizes.base * 2 },
  message: { lineHeight: 20 },
  banner: { width: '100%' },
  alert: {
    alignSelf: 'stretch',
    margin: sizes.base * 2,
    borderRadius: sizes.base * 2,
    borderWidth: 2,
  },
}));
