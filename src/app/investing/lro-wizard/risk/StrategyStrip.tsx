import { useEffect, useRef, type ComponentRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';

interface StrategyStripProps {
  cardWidth: number;
  /** The position of the card that is brought to the middle. */
  position: number;
  children: ReactNode;
}

export function StrategyStrip({ cardWidth, position, children }: StrategyStripProps) {
  const { width } = useWindowDimensions();
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const x = cardWidth * position;

  useEffect(() => {
    strip.current?.scrollTo({ x });
  }, [x]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      testID="horizontalScrollView"
      showsHorizontalScrollIndicator={false}
      // A phone cannot scroll the strip before it has measured the cards.
      onLayout={() => strip.current?.scrollTo({ x })}
      style={styles.strip}
      contentContainerStyle={{ paddingHorizontal: (width - cardWidth) / 2 }}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ strip: { flexGrow: 0, flexShrink: 0 } });
