import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { SectionHeader } from '@/app/ui/cards/SectionHeader';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/** A day and its total, which opens to what makes it up. */
export function DayRow(props: ComponentProps<typeof SectionHeader>) {
  const { colors } = useTheme();
  return (
    <SectionHeader
      divider
      style={{ borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.bodyText }}
      textStyle={{ color: colors.bodyText }}
      {...props}
    />
  );
}
