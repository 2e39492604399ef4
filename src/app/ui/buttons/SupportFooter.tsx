import type { ComponentProps } from 'react';
import { SupportLink } from './SupportLink';
import { TEXT_BUTTON_HEIGHT } from './TextButton';

/** The support link that ends a screen. It takes a `TextButton`'s room, so all footers line up. */
export function SupportFooter(props: ComponentProps<typeof SupportLink>) {
  return (
    <SupportLink
      noContainer={false}
      alignCenter
      justifyCenter
      textCenter
      containerStyle={{ minHeight: TEXT_BUTTON_HEIGHT }}
      {...props}
    />
  );
}
