import RenderHtml, { type DomVisitorCallbacks } from '@native-html/render';
import { useWindowDimensions } from 'react-native';
import { useOpenLink } from '@/app/ui/text/useOpenLink';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { isSecondTap } from '@/platform/double-tap';
import { allowedTag } from './allowList';

const KEEP_TO_ALLOW_LIST: DomVisitorCallbacks = {
  onElement: (element) => Object.assign(element, allowedTag(element)),
};

const LIST_MARKER = { markerBoxStyle: { paddingRight: 6 } };

interface HtmlContentProps {
  html: string;
  /** The colour of the text; the body text's by default. */
  color?: string;
}

export function HtmlContent({ html, color }: HtmlContentProps) {
  const { colors, fonts, sizes } = useTheme();
  const { width } = useWindowDimensions();
  const openLink = useOpenLink();
  const italic = { fontFamily: fonts.italic };
  const paragraph = { marginVertical: sizes.base };

  return (
    <RenderHtml
      source={{ html }}
      contentWidth={width}
      domVisitors={KEEP_TO_ALLOW_LIST}
      enableCSSInlineProcessing={false}
      enableExperimentalMarginCollapsing
      systemFonts={[fonts.body, fonts.italic]}
      baseStyle={{
        color: color ?? colors.bodyText,
        fontFamily: fonts.body,
        fontSize: sizes.bodyText,
      }}
      tagsStyles={{
        a: { color: colors.hyperlink, textDecorationColor: colors.hyperlink },
        i: italic,
        em: italic,
        p: { ...paragraph, lineHeight: 22 },
        ul: { ...paragraph, lineHeight: 22 },
        ol: { ...paragraph, lineHeight: 22 },
      }}
      renderersProps={{
        a: {
          onPress(event, href) {
            if (!isSecondTap(event)) openLink(href);
          },
        },
        ul: LIST_MARKER,
        ol: LIST_MARKER,
      }}
    />
  );
}
