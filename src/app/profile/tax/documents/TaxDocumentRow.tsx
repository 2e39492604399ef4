import { Pressable } from '@/app/ui/buttons/Pressable';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { formatString, strings } from '@/app/vocabulary';
import type { TaxDocument } from '../addDataToTaxDocuments';
import { isSnapshot } from './shownDocuments';

const { TAX_CENTER } = strings;

interface TaxDocumentRowProps {
  document: TaxDocument;
  testID: string;
  onPress: () => void;
}

export function TaxDocumentRow({ document, testID, onPress }: TaxDocumentRowProps) {
  const styles = useStyles();

  return (
    <Pressable
      role="button"
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {/* It names one of the user's accounts, so it stays masked in session replay. */}
      <CustomText bold flex defaultLineHeight>
        {formatString(TAX_CENTER.TAX_FORM_FORMAT, document.accountNickname, document.name)}
      </CustomText>
      <CustomText unmask bold primary defaultLineHeight>
        {isSnapshot(document) ? TAX_CENTER.ON_DEMAND.VIEW : TAX_CENTER.EMAIL_LINK}
      </CustomText>
    </Pressable>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.base * 2,
    padding: sizes.base * 2,
    borderBottomWidth: 1,
    borderBottomColor: colors.separator,
  },
  pressed: { backgroundColor: colors.backgroundLight },
}));
