import type { ComponentProps, ReactNode } from 'react';
import { useSignUpForm } from '@/app/frame/drafts/useSignUpForm';
import { ChatBubble } from '@/app/ui/banners/ChatBubble';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { ProjectionHeaderText } from './ProjectionHeaderText';
import { StepWordmark } from './StepWordmark';

interface StepLayoutProps extends ComponentProps<typeof ScreenLayout> {
  /** What the assistant asks. A text inside it needs `noContainer` and `inverseColors`. */
  message: ReactNode;
  /** False keeps a message that names the user out of session replay. */
  unmaskMessage?: boolean;
  onMessagePress?: () => unknown;
}

/** A chat-style step. Its header has the back control, and the projected value once there is one. */
export function StepLayout({
  message,
  unmaskMessage,
  onMessagePress,
  children,
  ...props
}: StepLayoutProps) {
  const { projectionAmountCents } = useSignUpForm();

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      headerCenterComponent={
        projectionAmountCents === undefined ? (
          <StepWordmark />
        ) : (
          <ProjectionHeaderText projectionAmountCents={projectionAmountCents} />
        )
      }
      {...props}
    >
      <ChatBubble unmask={unmaskMessage} pl2={false} pr4={false} pr2 mb1 onPress={onMessagePress}>
        {message}
      </ChatBubble>
      {children}
    </ScreenLayout>
  );
}
