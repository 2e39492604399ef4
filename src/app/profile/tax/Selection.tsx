import type { ComponentProps } from 'react';
import { RadioButton } from '@/app/ui/controls/RadioButton';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

interface SelectionProps extends Omit<ComponentProps<typeof RadioButton>, 'isChecked'> {
  isSelected?: boolean;
  label?: string | null;
  /** Follows the label in small italics. */
  labelDecorator?: string;
  labelColor?: string;
  bold?: boolean;
  /** A line of small italics under the label. */
  detail?: string;
  textColor?: string;
}

/** A radio row. `unmask` and `loading` apply to its texts. */
export function Selection({
  isSelected = false,
  label,
  labelDecorator,
  labelColor,
  bold,
  detail,
  color,
  textColor,
  loading,
  unmask,
  ...rowProps
}: SelectionProps) {
  const { colors } = useTheme();
  const ink = textColor ?? colors.bodyTextLight;

  return (
    <RadioButton {...rowProps} isChecked={isSelected} color={color ?? colors.bodyText}>
      <Block flex loading={loading}>
        {label ? (
          <CustomText unmask={unmask} bold={bold} color={labelColor ?? ink}>
            {label}
            {labelDecorator ? (
              <CustomText noContainer small lightItalic color={ink}>
                {` ${labelDecorator}`}
              </CustomText>
            ) : null}
          </CustomText>
        ) : null}
        {detail ? (
          <CustomText unmask={unmask} small lightItalic color={ink}>
            {detail}
          </CustomText>
        ) : null}
      </Block>
    </RadioButton>
  );
}
