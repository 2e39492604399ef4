/*
 * Shows one loan, either handed over in the route params or fetched by its id. While a request
 * runs and there is no loan yet, the header is drawn with null and the sections and footer are
 * left out. With neither a loan nor a running request, an error message takes the place of all
 * three.
 */
import { useRouteParams } from '@/app/frame/navigation/useRouteParams';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { useOverlay } from '@/app/ui/overlay/useOverlay';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Navigation, navigationTitle, strings } from '@/app/vocabulary';
import { PropertyHeader } from './header/PropertyHeader';
import { LroDetailsFooter } from './legal/LroDetailsFooter';
import type { Loan } from './Loan';
import { LoanSections } from './LoanSections';
import { useSingleLro } from './useSingleLro';

export function PropertyDetails() {
  const { colors } = useTheme();
  const params = useRouteParams(Navigation.PropertyDetails);
  const { enqueueSnackbar } = useOverlay();
  // Hooks cannot be called conditionally, so this one runs even when the params already carry a
  // loan and loanId may be absent.
  const { data, loading } = useSingleLro({
    id: params.loanId,
    onError: () => enqueueSnackbar({ body: 'error loading data' }),
  });
  // A handed-over loan wins over a fetched one. It may have gaps, so the parts below must cope
  // with missing fields.
  const loan: Loan | null = params.loan ?? data;

  return (
    <ScreenLayout
      fullBleed
      testID="PropertyDetails"
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.PropertyDetails)}
      contentStyle={{ paddingBottom: 0 }}
    >
      {loan || loading ? (
        <>
          <PropertyHeader loan={loan} />
          <Block backgroundColor={colors.bodyText} style={{ flexGrow: 1 }}>
            {loan && <LoanSections loan={loan} />}
          </Block>
          {loan && <LroDetailsFooter loan={loan} />}
        </>
      ) : (
        <Block flex container justifyCenter>
          <CustomText unmask semilight textCenter>
            {strings.RESULTS.ERROR_MESSAGE}
          </CustomText>
        </Block>
      )}
    </ScreenLayout>
  );
}
