import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import type { ProductInvestment } from '@/app/frame/drafts/ProductInvestment';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { CheckCircleIcon } from '@/app/ui/icons/CheckCircleIcon';
import { Block } from '@/app/ui/layout/Block';
import { OverlaySheet } from '@/app/ui/overlay/OverlaySheet';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { AccountTransferSummary } from './AccountTransferSummary';

// The overlay is drawn outside the investment provider, so both come as props.
interface InvestmentConfirmationBottomSheetProps {
  storedProductInvestment: ProductInvestment;
  setStoredProductInvestment: (investment: null) => Promise<void>;
}

export function InvestmentConfirmationBottomSheet({
  storedProductInvestment,
  setStoredProductInvestment,
}: InvestmentConfirmationBottomSheetProps) {
  const { colors } = useTheme();
  const { collapseBottomSheet } = useOverlay();
  const { amountCents, fromTarget, toTarget, product } = storedProductInvestment;

  // The order is placed, however the sheet goes away.
  const forgetDraft = useEffectEvent(() => setStoredProductInvestment(null));
  useEffect(() => () => void forgetDraft(), []);

  return (
    <OverlaySheet
      announcement={strings.TRANSFERS.SUCCESS_MODAL_ETA}
      testID="investmentConfirmationSheet"
      onBackdropPress={collapseBottomSheet}
    >
      <Block row alignCenter justifyCenter p2 backgroundColor={colors.successBackground}>
        <CheckCircleIcon
          color={colors.white}
          backgroundColor={colors.success}
          style={styles.check}
        />
        <CustomText unmask small shrink ml1>
          {strings.TRANSFERS.SUCCESS_MODAL_ETA}
        </CustomText>
      </Block>
      {amountCents !== undefined && (
        <Block container pt3>
          <AccountTransferSummary
            amount={amountCents}
            from={{
              bankName: fromTarget?.fromBankAccount?.bankName ?? 'My Bank Account',
              accountDetail: fromTarget?.fromBankAccount?.descriptiveName ?? '',
            }}
            to={{
              bankName: product?.descriptiveName ?? '',
              accountDetail: toTarget?.toBankAccount?.descriptiveName ?? '',
            }}
          />
        </Block>
      )}
      <AppButton
        px2
        title={strings.BUTTON.GO_TO_DASHBOARD}
        onPress={collapseBottomSheet}
        style={styles.button}
      />
    </OverlaySheet>
  );
}

const styles = StyleSheet.create({ check: { width: 18, height: 18 }, button: { minHeight: 62 } });
