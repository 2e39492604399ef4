import type { ComponentType } from 'react';
import type { PictureProps } from '@/app/ui/artwork/Drawing';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Block } from './Block';

/** A `topPadding` that keeps the picture in its usual place on a screen without a header. */
export const HEADERLESS_TOP_PADDING = 64;

interface ResultHeadingProps {
  picture: ComponentType<PictureProps & { color: string }>;
  /** Left out, the picture takes its own size. */
  pictureWidth?: number;
  title?: string;
  /** Of the picture, and of the title unless that has its own. */
  color?: string;
  titleColor?: string;
}

/** The picture and title with which a screen tells how something stands or ended. */
export function ResultHeading({
  picture: Picture,
  pictureWidth,
  title,
  color,
  titleColor,
}: ResultHeadingProps) {
  const { colors } = useTheme();
  const ink = color ?? colors.largeIcon;

  return (
    <Block alignCenter mt3>
      <Picture color={ink} mb3 style={pictureWidth ? { width: pictureWidth } : undefined} />
      {title ? (
        <CustomText unmask role="heading" xlarge bold textCenter mb2 color={titleColor ?? ink}>
          {title}
        </CustomText>
      ) : null}
    </Block>
  );
}
