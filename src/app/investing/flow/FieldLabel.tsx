import { CustomText } from '@/app/ui/text/CustomText';

export function FieldLabel({ children }: { children: string }) {
  return (
    <CustomText unmask mt2>
      {children}
    </CustomText>
  );
}
