import { useEffect, useState } from 'react';
import { Animated, Text, View } from 'react-native';
import { SupportLink } from '@/app/ui/buttons/SupportLink';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { CloseIcon } from '@/app/ui/icons/CloseIcon';
import { useAnnouncement } from '@/app/ui/text/useAnnouncement';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import type { QueuedSnackbar } from './overlayOptions';
import { snackbarContent } from './snackbarContent';
import { SnackbarIcon } from './SnackbarIcon';

const SLIDE_MS = 300;
const SLIDE_DISTANCE = 30;

/** Slides in, and out again just before `duration` is over. */
function useSlide(duration: number, onDismiss: () => void) {
  const [shown] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const slideTo = (toValue: number) =>
      Animated.timing(shown, { toValue, duration: SLIDE_MS, useNativeDriver: true }).start();
    const timers =
      duration === 0
        ? []
        : [setTimeout(() => slideTo(0), duration - SLIDE_MS), setTimeout(onDismiss, duration)];

    slideTo(1);
    return () => {
      timers.forEach(clearTimeout);
      shown.stopAnimation();
    };
  }, [shown, duration, onDismiss]);

  const translateY = shown.interpolate({ inputRange: [0, 1], outputRange: [SLIDE_DISTANCE, 0] });
  return { opacity: shown, transform: [{ translateY }] };
}

export function Snackbar({ snackbar }: { snackbar: QueuedSnackbar }) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { type, title, text, duration, showClose, showSupportLink, testID } =
    snackbarContent(snackbar);
  const slide = useSlide(duration, snackbar.onDismiss);

  useAnnouncement(text);

  return (
    <Animated.View role="alert" testID={testID} style={[styles.card, slide]}>
      <View style={styles.row}>
        <SnackbarIcon type={type} />
        <View style={styles.words}>
          {title ? <Text style={styles.title}>{title}</Text> : null}
          <Text style={styles.body}>{text}</Text>
        </View>
        {showClose && (
          <Touchable
            testID="snackbar-close-button"
            aria-label="Dismiss message"
            hitSlop={7}
            onPress={snackbar.onDismiss}
            style={styles.close}
          >
            <CloseIcon color={colors.bodyTextInverse} style={styles.closeIcon} />
          </Touchable>
        )}
      </View>
      {showSupportLink && (
        <SupportLink noContainer={false} inverseColors style={styles.supportLink}>
          {strings.RESULTS.CONTACT_SUPPORT}
        </SupportLink>
      )}
    </Animated.View>
  );
}

const useStyles = makeStyles(({ colors, sizes, fonts }) => ({
  card: {
    minHeight: 77,
    justifyContent: 'center',
    padding: sizes.base * 2,
    borderRadius: 19,
    backgroundColor: colors.snackbarBackground,
    boxShadow: `0 6px 20px ${colors.dropDownBoxShadow}`,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: sizes.base * 1.5 },
  words: { flex: 1, gap: sizes.base / 4 },
  title: {
    fontSize: 17,
    fontFamily: fonts.bodyBold,
    fontWeight: '700',
    color: colors.bodyTextInverse,
  },
  body: { fontSize: 14, lineHeight: 20, fontFamily: fonts.body, color: colors.bodyTextInverse },
  close: { padding: sizes.base },
  closeIcon: { width: sizes.base * 1.75, height: sizes.base * 1.75 },
  supportLink: { alignSelf: 'center', minHeight: 44, fontSize: sizes.inputHintText },
}));
