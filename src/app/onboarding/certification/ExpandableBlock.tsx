import { useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { CaretIcon } from '@/app/ui/cards/CaretIcon';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';

interface ExpandableBlockProps {
  label: string;
  bold?: boolean;
  fontSize?: number;
  labelStyle?: StyleProp<TextStyle>;
  /** For the header row. */
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function ExpandableBlock({
  label,
  bold,
  fontSize,
  labelStyle,
  containerStyle,
  children,
}: ExpandableBlockProps) {
  const { colors } = useTheme();
  const { imageScale } = useFontScale();
  const [isOpen, setIsOpen] = useState(false);

  return (
    <Block>
      <Block
        row
        alignCenter
        justifyBetween
        mb2={isOpen}
        mb3={!isOpen}
        hitSlop={12}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={containerStyle}
      >
        <CustomText
          unmask
          defaultLineHeight
          bold={bold}
          style={[styles.label, fontSize !== undefined && { fontSize }, labelStyle]}
        >
          {label}
        </CustomText>
        <CaretIcon
          fill={colors.buttonTextDark}
          style={[{ width: 11 * imageScale, height: 6 * imageScale }, isOpen && styles.turned]}
        />
      </Block>
      {isOpen && <Block mb3>{children}</Block>}
    </Block>
  );
}

const styles = StyleSheet.create({
  label: { width: 240 },
  turned: { transform: [{ rotate: '180deg' }] },
});
