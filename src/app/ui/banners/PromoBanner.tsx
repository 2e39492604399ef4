import X from 'lucide-react-native/icons/x';
import type { ReactNode } from 'react';
import { Image } from 'react-native';
import glass from '@/app/images/Png/BannerGlassBackground.png';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings, type PromoBannerIcon } from '@/app/vocabulary';
import { PromoAnimation } from './PromoAnimation';

const CORNER = 16;

interface PromoBannerProps extends Omit<BlockProps, 'children' | 'onPress'> {
  message?: ReactNode;
  /** A line under the message, which calls `onLinkPress`. */
  linkMessage?: ReactNode;
  icon?: PromoBannerIcon;
  /** How long the opening gift box stays shut. */
  delayMs?: number;
  /** Light text on the primary colour. */
  isReferral?: boolean;
  /** A pane of glass in place of the card's colour. */
  innerShadow?: boolean;
  noPadding?: boolean;
  /** The close control shows only together with `onDismiss`. */
  dismissible?: boolean;
  onMessagePress?: () => void;
  onLinkPress?: () => void;
  onDismiss?: () => void;
}

/** The card that announces an offer or a success. The screen decides whether it stays. */
export function PromoBanner({
  message,
  linkMessage,
  icon,
  delayMs,
  isReferral = false,
  innerShadow = false,
  noPadding = false,
  dismissible = true,
  onMessagePress,
  onLinkPress,
  onDismiss,
  ...props
}: PromoBannerProps) {
  const { colors } = useTheme();
  const styles = useStyles();

  return (
    <Block testID="notification" fullWidth px2={!noPadding} {...props}>
      <Block style={[styles.card, isReferral && styles.referral, innerShadow && styles.clear]}>
        {innerShadow && (
          <Image aria-hidden source={glass} resizeMode="stretch" style={styles.glass} />
        )}
        <Block row alignCenter px2 pt2 pb2={!linkMessage} onPress={onMessagePress}>
          {icon && <PromoAnimation icon={icon} delayMs={delayMs} />}
          <Block testID="messageText" flex mx2>
            <CustomText unmask defaultLineHeight inverseColors={isReferral}>
              {message}
            </CustomText>
          </Block>
        </Block>
        {Boolean(linkMessage) && (
          <Block alignCenter px2 py1 isTouchableOpacity onPress={onLinkPress}>
            <CustomText unmask inverseColors={isReferral}>
              {linkMessage}
            </CustomText>
          </Block>
        )}
        {dismissible && onDismiss && (
          <Block
            alignCenter
            justifyCenter
            isTouchableOpacity
            aria-label={strings.NOTIFICATION.DISMISS}
            onPress={onDismiss}
            style={styles.close}
          >
            <X size={27} strokeWidth={1.5} color={colors.bodyTextLight} />
          </Block>
        )}
      </Block>
    </Block>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  card: { borderRadius: CORNER, backgroundColor: colors.cardBackgroundLight },
  referral: { borderWidth: 2, borderColor: colors.primary, backgroundColor: colors.primary },
  clear: { backgroundColor: 'transparent' },
  glass: { position: 'absolute', width: '100%', height: '100%', borderRadius: CORNER },
  close: { position: 'absolute', top: 0, right: 0, width: 44, height: 44 },
}));
