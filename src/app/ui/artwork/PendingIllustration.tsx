import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { BankBuilding } from './BankBuilding';
import { Drawing, WASH, type TintedPictureProps } from './Drawing';

/** A paper plane on its way from a bank. */
export function PendingIllustration({ color, ...props }: TintedPictureProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[114, 100]} ink={color ?? colors.accent2} {...props}>
      <BankBuilding transform="translate(0 24)" />
      <Path d="m112 2-36 13 15 8 8 15Z" {...WASH} />
      <Path d="M112 2 91 23m-8 7-3 3m10 3-5 5" />
    </Drawing>
  );
}
