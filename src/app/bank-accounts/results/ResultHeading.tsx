import type { ComponentType } from 'react';
import type { PictureProps } from '@/app/ui/artwork/Drawing';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

interface ResultHeadingProps {
  picture: ComponentType<PictureProps & { color: string }>;
  /** Left out, the picture takes its own size. */
  pictureWidth?: number;
  title: string;
  color?: string;
}

/** The picture and title with which a screen tells how something ended. */
export function ResultHeading({
  picture: Picture,
  pictureWidth,
  title,
  color,
}: ResultHeadingProps) {
  const { colors } = useTheme();
  const ink = color ?? colors.largeIcon;

  return (
    <Block alignCenter mt3 mb2>
      <Picture color={ink} mb3 style={pictureWidth ? { width: pictureWidth } : undefined} />
      <CustomText unmask xlarge bold textCenter role="heading" color={ink}>
        {title}
      </CustomText>
    </Block>
  );
}
