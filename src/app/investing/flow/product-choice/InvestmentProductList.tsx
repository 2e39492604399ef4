import type { SecurityOffering } from '@/app/api/records';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { strings } from '@/app/vocabulary';

interface InvestmentProductListProps {
  corbelPortfolioV2: readonly SecurityOffering[] | undefined;
  selectedProduct: SecurityOffering | undefined;
  setSelectedProduct: (offering: SecurityOffering) => void;
}

export function InvestmentProductList({
  corbelPortfolioV2,
  selectedProduct,
  setSelectedProduct,
}: InvestmentProductListProps) {
  const styles = useStyles();

  if (!corbelPortfolioV2?.length) {
    return (
      <CustomText unmask fullWidth textCenter mt3>
        Uh Oh! Looks like something went wrong. Try refreshing the page.
      </CustomText>
    );
  }

  return (
    <Block role="radiogroup" aria-label={strings.INVESTMENT_FLOW.INVEST_IN}>
      {corbelPortfolioV2.map((offering) => {
        const isSelected = offering.id === selectedProduct?.id;
        return (
          <Touchable
            key={offering.id}
            role="radio"
            aria-checked={isSelected}
            onPress={() => setSelectedProduct(offering)}
            style={[styles.row, isSelected && styles.selected]}
          >
            <CustomText unmask flex bold inverseColors={isSelected}>
              {offering.name}
            </CustomText>
            <CustomText unmask shrink right inverseColors={isSelected}>
              9% Target Range
            </CustomText>
          </Touchable>
        );
      })}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.base,
    marginTop: sizes.base,
    padding: sizes.base * 2,
    borderRadius: sizes.base * 1.5,
    borderWidth: 1,
    borderColor: colors.clear,
    backgroundColor: colors.cardBackground,
  },
  selected: { borderColor: colors.primary, backgroundColor: colors.primaryTranslucent },
}));
