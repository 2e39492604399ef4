import { useState } from 'react';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Spinner } from '@/app/ui/buttons/Spinner';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useEasedLayout } from '@/app/ui/layout/useEasedLayout';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { useCorbelPortfolioV2 } from '../../corbel/useCorbelPortfolioV2';
import { FieldLabel } from '../FieldLabel';
import { useInvestmentStep } from '../useInvestmentStep';
import { InvestmentProductList } from './InvestmentProductList';

export function InvestmentProductChoice() {
  const { accountSecureId } = useAccounts();
  const { updateDraft, moveOn } = useInvestmentStep();
  const { corbelPortfolioV2, corbelProduct, loading, refetch } = useCorbelPortfolioV2({
    accountSecureId,
  });
  const [pickedId, setPickedId] = useState<string | null>();
  const selected = corbelPortfolioV2?.find(({ id }) => id === pickedId) ?? corbelProduct;
  useEasedLayout([corbelProduct?.id ?? undefined]);

  function handleContinue() {
    if (!selected) return void refetch();
    const { id, name, __typename: type } = selected;
    updateDraft({ product: { id: id ?? '', descriptiveName: name ?? '', type } });
    moveOn(Navigation.InvestmentAmount);
  }

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.InvestmentProductChoice)}
      refreshCallback={refetch}
      pinnedBottomComponent={
        <AppButton
          py1
          title={strings.INVESTMENT_FLOW.CONTINUE}
          loading={loading}
          onPress={handleContinue}
        />
      }
    >
      <FieldLabel>{strings.INVESTMENT_FLOW.INVEST_IN}</FieldLabel>
      {loading && !corbelProduct ? (
        <Spinner />
      ) : (
        <InvestmentProductList
          corbelPortfolioV2={corbelPortfolioV2}
          selectedProduct={selected}
          setSelectedProduct={({ id }) => setPickedId(id)}
        />
      )}
    </ScreenLayout>
  );
}
