import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

export const LINE_HEIGHT = 21;

/** A text on the dark panel. With nothing to say it takes no room. */
export function PanelText({ light, style, ...props }: CustomTextProps) {
  const { colors } = useTheme();
  if (!props.children) return null;
  const isBodySize = !props.small && !props.xlarge;

  return (
    <CustomText
      color={light ? colors.gray3 : colors.bodyTextInverse}
      style={[isBodySize && { lineHeight: LINE_HEIGHT }, style]}
      {...props}
    />
  );
}
