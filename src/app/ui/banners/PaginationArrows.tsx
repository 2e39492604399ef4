import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ReactNode } from 'react';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';

interface PaginationArrowsProps extends BlockProps {
  currentPage: number;
  pageCount: number;
  showPrev: boolean;
  showNext: boolean;
  prevOnPress: () => void;
  nextOnPress: () => void;
  clearStyle?: boolean;
}

export function PaginationArrows({
  currentPage,
  pageCount,
  showPrev,
  showNext,
  prevOnPress,
  nextOnPress,
  clearStyle,
  style,
  ...props
}: PaginationArrowsProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { imageScale } = useFontScale();
  const glyph = {
    size: 18 * imageScale,
    color: clearStyle ? colors.bodyText : colors.bodyTextDark,
  };

  return (
    <Block
      row
      my1
      alignCenter
      justifyBetween
      backgroundColor={clearStyle ? colors.clear : colors.paginationBackground}
      boneStyle={styles.bone}
      style={[styles.pill, clearStyle && styles.outlined, { minWidth: 150 * imageScale }, style]}
      {...props}
    >
      <ArrowSlot name="Previous page" isShown={showPrev} onPress={prevOnPress}>
        <ChevronLeft {...glyph} />
      </ArrowSlot>
      <CustomText noContainer aria-live="polite">
        <CustomText noContainer bold primary={!clearStyle}>
          {currentPage}
        </CustomText>
        {` of ${pageCount}`}
      </CustomText>
      <ArrowSlot name="Next page" isShown={showNext} onPress={nextOnPress}>
        <ChevronRight {...glyph} />
      </ArrowSlot>
    </Block>
  );
}

interface ArrowSlotProps {
  name: string;
  isShown: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** Keeps its room when the arrow is hidden, so that the page number stays in place. */
function ArrowSlot({ name, isShown, onPress, children }: ArrowSlotProps) {
  const styles = useStyles();
  if (!isShown) return <Block style={styles.slot} />;

  return (
    <Touchable
      series="pageArrows"
      aria-label={name}
      hitSlop={16}
      onPress={onPress}
      style={styles.slot}
    >
      {children}
    </Touchable>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  pill: { alignSelf: 'center', borderRadius: 20 },
  outlined: { borderWidth: 1, borderColor: colors.bodyText },
  bone: { height: 44, borderRadius: 20 },
  slot: { width: 50, height: 44, alignItems: 'center', justifyContent: 'center' },
}));
