import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { BulletPointLine, type BulletPointLineProps } from './BulletPointLine';

const BULLET = 8226;
/** On iOS a text stands too high in a line that is lower than its font. */
const BULLET_LINE_HEIGHT = 36;

interface UnorderedListItemProps extends Pick<BulletPointLineProps, 'children'> {
  bulletColor?: string;
  /** That of the text beside the bullet. */
  lineHeight?: number;
}

export function UnorderedListItem({
  bulletColor,
  lineHeight = 28,
  children,
}: UnorderedListItemProps) {
  const { colors, fonts } = useTheme();
  const { fontScale } = useFontScale();

  return (
    <BulletPointLine
      bulletUnicode={BULLET}
      color={bulletColor ?? colors.bodyTextLightInverse}
      style={{
        fontFamily: fonts.body,
        fontSize: 30,
        lineHeight: BULLET_LINE_HEIGHT,
        marginVertical: ((lineHeight - BULLET_LINE_HEIGHT) / 2) * fontScale,
        // Level with the small letters beside it.
        top: 1,
      }}
    >
      {children}
    </BulletPointLine>
  );
}
