/*
 * Shows the street and the locality beside a map pin, or loading placeholders while there is no
 * loan.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { Loan } from '../Loan';

const joined = (parts: (string | null | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

export function PropertyAddress({ loan }: { loan: Loan | null }) {
  const { colors } = useTheme();
  const { address1, city, state, zipcode } = loan?.address ?? {};
  // Both joins drop empty parts: "Macon", "GA" and "30303" give "Macon, GA 30303", and without the
  // zip code "Macon, GA".
  const locality = joined([city, joined([state, zipcode], ' ')], ', ');
  // A null loan must get past this line, or the placeholders would never show.
  if (loan && !address1 && !locality) return null;

  return (
    <Block row pt1>
      <MapPin aria-hidden size={18} color={colors.primary} style={{ marginTop: 4 }} />
      <Block flex ml1>
        <CustomText large medium wideBone role="heading" loading={!loan}>
          {address1}
        </CustomText>
        <CustomText large semilight loading={!loan}>
          {locality}
        </CustomText>
      </Block>
    </Block>
  );
}
