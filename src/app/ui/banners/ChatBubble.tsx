import { Image, StyleSheet } from 'react-native';
import assistant from '@/app/images/Png/chat_assistant.png';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { BUBBLE_COLOR, ChatBubbleTail } from './ChatBubbleTail';

/** What the sign-up assistant says. A text inside it needs `noContainer` and `inverseColors`. */
export function ChatBubble({ children, unmask = true, ...props }: BlockProps) {
  return (
    <Block fullWidth row pl2 pr4 py2 {...props}>
      <Image aria-hidden source={assistant} style={styles.avatar} />
      <Block flex ml1 px2 py1 justifyCenter corner={11} backgroundColor={BUBBLE_COLOR}>
        <ChatBubbleTail style={styles.tail} />
        <CustomText unmask={unmask} inverseColors style={styles.message}>
          {children}
        </CustomText>
      </Block>
    </Block>
  );
}

const styles = StyleSheet.create({
  avatar: { top: -4, width: 40, height: 40 },
  tail: { position: 'absolute', top: 4, left: -6 },
  message: { lineHeight: 20 },
});
