import { ExclamationIllustration } from '@/app/ui/artwork/ExclamationIllustration';
import { CheckCircleIcon as ModalCheckImage } from '@/app/ui/icons/CheckCircleIcon';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { ModalRequestState } from '@/app/vocabulary';
import { AnnouncementImage } from './AnnouncementImage';
import { ConstructionImage } from './ConstructionImage';

export function ModalPicture({ image }: { image: ModalRequestState }) {
  const { colors } = useTheme();
  const pictures = {
    success: <ModalCheckImage color={colors.primary} />,
    construction: <ConstructionImage color={colors.primary} />,
    announcement: <AnnouncementImage />,
    error: <ExclamationIllustration color={colors.errorInverse} />,
  };

  return (
    <Block aria-hidden alignCenter my2>
      {pictures[image]}
    </Block>
  );
}
