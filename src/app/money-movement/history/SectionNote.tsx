import { CustomText } from '@/app/ui/text/CustomText';

/** Stands in a section for the rows that it does not have. */
export function SectionNote({ loading, children }: { loading?: boolean; children: string }) {
  return (
    <CustomText unmask small light italic wideBone loading={loading}>
      {children}
    </CustomText>
  );
}
