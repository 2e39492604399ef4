import { CustomText } from '@/app/ui/text/CustomText';

/** Heads a part of the page that is no `Section`, in the same look. */
export function SectionTitle({ children }: { children: string }) {
  return (
    <CustomText unmask xlarge role="heading" mt4 mb2>
      {children}
    </CustomText>
  );
}
