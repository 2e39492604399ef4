import type { ReactNode } from 'react';
import { Card } from '@/app/ui/cards/Card';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';

export function ProfileSection({ title, children }: { title: string; children: ReactNode }) {
  return (
    <Block mb3>
      <CustomText role="heading" large bold mb1>
        {title}
      </CustomText>
      <Card mt3={false}>{children}</Card>
    </Block>
  );
}
