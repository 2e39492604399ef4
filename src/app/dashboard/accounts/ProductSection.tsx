import type { Account } from '@/app/api/records';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { productFamilies } from './productFamilies';
import { ProductItem } from './ProductItem';

/** What one account holds, a row for each product family. */
export function ProductSection({ account }: { account: Account }) {
  const navigation = useAppNavigation();

  return productFamilies(account).map(({ dashboard, ...family }) => (
    <ProductItem
      key={family.label}
      {...family}
      onPress={dashboard && (() => navigation.navigate(dashboard))}
    />
  ));
}
