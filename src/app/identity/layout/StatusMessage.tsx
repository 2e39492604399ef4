import type { ReactNode } from 'react';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';

interface StatusMessageProps {
  picture: ReactNode;
  title?: string;
  titleColor?: string;
  children: ReactNode;
}

/** A picture, a title and a few lines, in the middle of the room that a screen has. */
export function StatusMessage({ picture, title, titleColor, children }: StatusMessageProps) {
  return (
    <Block justifyCenter px1 style={{ flexGrow: 1 }}>
      <Block alignCenter mb3>
        {picture}
      </Block>
      {title ? (
        <CustomText unmask role="heading" xlarge bold textCenter mb2 color={titleColor}>
          {title}
        </CustomText>
      ) : null}
      {children}
    </Block>
  );
}
