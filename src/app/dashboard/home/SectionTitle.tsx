import { CustomText } from '@/app/ui/text/CustomText';

export function SectionTitle({ children }: { children: string }) {
  return (
    <CustomText unmask large semiBold role="heading" mt4 mb2>
      {children}
    </CustomText>
  );
}
