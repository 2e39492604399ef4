import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import { ForceUpdateWordmark } from '@/app/ui/artwork/ForceUpdateWordmark';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { useOverlayState } from '@/app/ui/overlay/useOverlayState';
import { CustomText } from '@/app/ui/text/CustomText';
import { useOpenLink } from '@/app/ui/text/useOpenLink';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AppConstants, strings } from '@/app/vocabulary';
import { device } from '@/platform/device';

/** Stands in for the whole app while its build is below the remote minimum. */
export function ForceUpdate() {
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const openLink = useOpenLink();
  useEmptyOverlay();
  const storePage = device.os === 'ios' ? AppConstants.IOS_APP_URL : AppConstants.ANDROID_APP_URL;

  return (
    <ScreenLayout
      pinnedBottomComponent={
        <AppButton
          py1
          title={strings.FORCE_UPDATE.UPDATE_NOW}
          onPress={() => openLink(storePage)}
        />
      }
    >
      <ForceUpdateWordmark
        style={[styles.wordmark, { width: width - 110, height: (width - 3 * sizes.base) * 0.13 }]}
      />
      <CustomText unmask role="heading" textCenter mb2 style={[styles.text, styles.title]}>
        Time to Update!
      </CustomText>
      <CustomText unmask textCenter color={colors.bodyTextLight} style={styles.text}>
        {strings.FORCE_UPDATE.MESSAGE}
      </CustomText>
    </ScreenLayout>
  );
}

/** A dialog would outlive its screen and still send. Work under way can open one later, too. */
function useEmptyOverlay() {
  const { resetOverlay } = useOverlay();
  const modal = useOverlayState('modal');
  const bottomSheet = useOverlayState('bottomSheet');

  useEffect(() => {
    if (modal || bottomSheet) resetOverlay();
  }, [modal, bottomSheet, resetOverlay]);
}

const useStyles = makeStyles(({ fonts, sizes }) => ({
  wordmark: { alignSelf: 'center', maxWidth: '100%', marginTop: 96, marginBottom: 64 },
  text: { fontFamily: fonts.bodyBold, fontWeight: '700' },
  title: { fontSize: sizes.bodyTextXLarge },
}));
