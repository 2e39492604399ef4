import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { BulletPointLine, type BulletPointLineProps } from './BulletPointLine';

const BULLET = 8226;

interface UnorderedListItemProps extends Pick<BulletPointLineProps, 'style' | 'children'> {
  bulletColor?: string;
}

export function UnorderedListItem({ bulletColor, style, children }: UnorderedListItemProps) {
  const { colors, fonts } = useTheme();
  const { imageScale } = useFontScale();

  return (
    <BulletPointLine
      bulletUnicode={BULLET}
      color={bulletColor ?? colors.bodyTextLightInverse}
      style={[
        { fontFamily: fonts.body, fontSize: 30, lineHeight: 22, marginTop: 4 * imageScale },
        style,
      ]}
    >
      {children}
    </BulletPointLine>
  );
}
