import type { ComponentProps } from 'react';
import { SectionHeader } from '@/app/ui/cards/SectionHeader';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/** A day and its total, which opens to what makes it up. */
export function DayRow(props: ComponentProps<typeof SectionHeader>) {
  const { colors } = useTheme();
  return (
    <SectionHeader
      divider
      style={{ borderBottomWidth: 1, borderBottomColor: colors.bodyText }}
      textStyle={{ color: colors.bodyText }}
      {...props}
    />
  );
}
