import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import successHeader from '@/app/images/Png/success_header.png';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { currencyFormatter } from '@/app/ui/format/currencyFormatter';
import { useHardwareBack } from '@/app/ui/header/useHardwareBack';
import { CloseSquareIcon } from '@/app/ui/icons/CloseSquareIcon';
import { Block } from '@/app/ui/layout/Block';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation, strings } from '@/app/vocabulary';
import { InvestingOptionsCard } from './InvestingOptionsCard';
import { useGoToDashboard } from './useGoToDashboard';

const copy = strings.FUNDS_TRANSFER_SUCCESS;
const PICTURE_RATIO = 220 / 390;

/** It does without `ScreenLayout`, because its picture runs under the status bar. */
export function FundsTransferSuccess() {
  const { title, message, transactionId, transactionAmountInCents } = useRouteParams(
    Navigation.FundsTransferSuccess,
  );
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const { triggerConfetti } = useOverlay();
  const { goToDashboard, isLeaving } = useGoToDashboard();

  useHardwareBack(goToDashboard);
  useEffect(() => {
    if (isFocused) triggerConfetti();
  }, [isFocused, triggerConfetti]);

  return (
    <View testID="fundsTransferSuccessScreen" style={styles.screen}>
      <ScrollView bounces={false} contentContainerStyle={{ paddingBottom: insets.bottom }}>
        <Image
          aria-hidden
          source={successHeader}
          resizeMode="cover"
          style={{ width, height: width * PICTURE_RATIO }}
        />
        <Block container py3>
          <CustomText
            unmask
            role="heading"
            xxlarge
            extraBold
            textCenter
            mb1
            maxFontSizeMultiplier={1.5}
          >
            {title ?? copy.TRANSFER_COMPLETED}
          </CustomText>
          <CustomText unmask light textCenter px2 style={styles.message}>
            {message ?? copy.EXTERNAL_TRANSFER}
          </CustomText>
          {transactionAmountInCents !== undefined && (
            <Block alignCenter mt3>
              <CustomText bold maxFontSizeMultiplier={1.2} style={styles.amount}>
                {currencyFormatter.format(transactionAmountInCents / 100, false, false)}
              </CustomText>
              <CustomText unmask light>
                {copy.TRANSFER_AMOUNT_SUBTEXT}
              </CustomText>
            </Block>
          )}
          <InvestingOptionsCard />
          {transactionId ? (
            <CustomText small textCenter mt3 color={colors.gray4}>
              {transactionId}
            </CustomText>
          ) : null}
        </Block>
      </ScrollView>
      <Touchable
        aria-label="Close"
        testID="closeButton"
        busy={isLeaving}
        hitSlop={2}
        onPress={goToDashboard}
        style={[styles.close, { top: insets.top + sizes.base * 2 }]}
      >
        {isLeaving ? (
          <Spinner aria-hidden size="small" color={colors.white} />
        ) : (
          <CloseSquareIcon color={colors.white} />
        )}
      </Touchable>
    </View>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  screen: { flex: 1, backgroundColor: colors.background },
  message: { lineHeight: 22 },
  amount: { fontSize: 48, lineHeight: 56 },
  close: {
    position: 'absolute',
    left: sizes.base * 2,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: colors.backgroundLight,
  },
}));
