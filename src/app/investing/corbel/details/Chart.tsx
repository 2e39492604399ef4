import type { ReactNode } from 'react';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

/** A card of `ChartItem` rows. */
export function Chart({ label, children }: { label: string; children: ReactNode }) {
  const { colors } = useTheme();

  return (
    <Block p2 mb3 corner={12} backgroundColor={colors.separator}>
      <CustomText unmask large bold mb1 role="heading">
        {label}
      </CustomText>
      {children}
    </Block>
  );
}
