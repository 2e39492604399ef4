import FileSignature from 'lucide-react-native/icons/file-pen-line';
import FileUser from 'lucide-react-native/icons/file-user';
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { Navigation, navigationTitle } from '@/app/vocabulary';
import { SettingsListItem } from '../../settings/menu/SettingsListItem';
import { useTaxInformation } from '../useTaxInformation';
import { BoxedGlyph } from './BoxedGlyph';

const TaxPayerIcon = () => <BoxedGlyph glyph={FileUser} />;
const DocumentsIcon = () => <BoxedGlyph glyph={FileSignature} />;

export function TaxCenter() {
  const navigation = useAppNavigation();
  const { taxPayer } = useTaxInformation();

  return (
    <ScreenLayout
      fullBleed
      headerLeftComponent={<BackButton />}
      headerNavigationTitle={navigationTitle(Navigation.TaxCenter)}
    >
      <SettingsListItem
        id="TaxInformation"
        label="Tax Information"
        icon={TaxPayerIcon}
        onPress={() => navigation.navigate(Navigation.TaxInformation, { taxPayer })}
      />
      <SettingsListItem
        id="TaxDocuments"
        label="Tax Documents"
        icon={DocumentsIcon}
        onPress={() => navigation.navigate(Navigation.TaxDocuments)}
      />
    </ScreenLayout>
  );
}
