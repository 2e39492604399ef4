import { TaxDocumentsIllustration } from '@/app/ui/artwork/TaxDocumentsIllustration';
import { LoadFailure } from '@/app/ui/banners/LoadFailure';
import { BackButton } from '@/app/ui/header/BackButton';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { Navigation, navigationTitle } from '@/app/vocabulary';
import { seasonTexts } from './seasonTexts';
import { TaxDocumentRow } from './TaxDocumentRow';
import { useTaxDocuments } from './useTaxDocuments';

export function TaxDocuments() {
  const styles = useStyles();
  const { documents, loading, error, reload, getDocument } = useTaxDocuments();
  const { banner, detail } = seasonTexts(new Date(), documents[0]?.taxYear);

  return (
    <ScreenLayout
      fullBleed
      loading={loading}
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.TaxDocuments)}
    >
      {error ? (
        <LoadFailure message={error} onRetry={reload} />
      ) : (
        <Block alignCenter p3 divider={documents.length > 0}>
          <TaxDocumentsIllustration mb3 style={styles.illustration} />
          {banner ? (
            <CustomText unmask bold primary textCenter mb2 style={styles.banner}>
              {banner}
            </CustomText>
          ) : null}
          <CustomText unmask textCenter style={styles.detail}>
            {detail}
          </CustomText>
        </Block>
      )}
      {documents.map((document, index) => (
        <TaxDocumentRow
          key={`${document.__typename}:${document.id}`}
          testID={`taxFormButton${index}`}
          document={document}
          onPress={() => getDocument(document)}
        />
      ))}
    </ScreenLayout>
  );
}

const useStyles = makeStyles(({ sizes }) => ({
  illustration: { width: 87, height: 100 },
  banner: { fontSize: sizes.bodyTextLarge + 2 },
  detail: { lineHeight: sizes.bodyText * 1.5 },
}));
