import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';

/** A part of a schedule that editing cannot change. */
export function FixedValue({ label, value }: { label: string; value?: string | null }) {
  return (
    <Block divider pb1 mb2>
      <CustomText unmask>{label}</CustomText>
      <CustomText semilight medium>
        {value}
      </CustomText>
    </Block>
  );
}
