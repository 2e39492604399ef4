import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { UnorderedListItem } from '@/app/ui/controls/UnorderedListItem';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

const LINE_HEIGHT = 22;

interface InfoCardProps {
  bullets?: readonly string[];
  children?: ReactNode;
}

/** A tinted card of fine print: its children, then its bullets. */
export function InfoCard({ bullets = [], children }: InfoCardProps) {
  const { colors } = useTheme();

  return (
    <Block p2 corner={16} backgroundColor={colors.cardBackgroundLight} style={styles.card}>
      {children}
      {bullets.map((bullet) => (
        <UnorderedListItem key={bullet} bulletColor={colors.bodyTextLight} lineHeight={LINE_HEIGHT}>
          <CustomText unmask light style={styles.text}>
            {bullet}
          </CustomText>
        </UnorderedListItem>
      ))}
    </Block>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8 },
  text: { lineHeight: LINE_HEIGHT },
});
