import { Path } from 'react-native-svg';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Drawing, WASH, type PictureProps } from './Drawing';

interface TaxDocumentsIllustrationProps extends PictureProps {
  stroke?: string;
  accent?: string;
}

/** An open envelope with a letter in it. */
export function TaxDocumentsIllustration({
  stroke,
  accent,
  ...props
}: TaxDocumentsIllustrationProps) {
  const { colors } = useTheme();

  return (
    <Drawing canvas={[87, 102]} ink={stroke ?? colors.bodyText} {...props}>
      <Path d="m2 35 41.5 26L85 35v41a6 6 0 0 1-6 6H8a6 6 0 0 1-6-6Z" {...WASH} />
      <Path d="M15 43V7a5 5 0 0 1 5-5h47a5 5 0 0 1 5 5v36M2 35l13-10m70 10L72 25M43.5 91v9" />
      <Path d="M27 16h18M27 27h33M27 38h33M26 91v5m35-5v5" stroke={accent ?? colors.primary} />
    </Drawing>
  );
}
