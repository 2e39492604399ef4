import { Image, View, type ImageSourcePropType } from 'react-native';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

const BODY_COLOR = '#6B7184';
const SMALLEST_IMAGE = 125;
const LARGEST_IMAGE = 150;

interface StaticDiscoverCardProps {
  cardWidth: number;
  cardImageSource: ImageSourcePropType;
  /** A negative value lifts the picture over the card's edge. */
  cardImagePositionTop?: number;
  cardTitle: string;
  cardBody: string;
  /** Light text on the primary colour. */
  invert?: boolean;
  onPress: () => void;
}

export function StaticDiscoverCard({
  cardWidth,
  cardImageSource,
  cardImagePositionTop = 0,
  cardTitle,
  cardBody,
  invert,
  onPress,
}: StaticDiscoverCardProps) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  const side = Math.min(Math.max(cardWidth - sizes.base * 6, SMALLEST_IMAGE), LARGEST_IMAGE);

  return (
    <Touchable
      onPress={onPress}
      style={[styles.card, invert && styles.inverted, { width: cardWidth }]}
    >
      <View style={styles.imageArea}>
        <Image
          aria-hidden
          source={cardImageSource}
          resizeMode="contain"
          style={[styles.image, { top: cardImagePositionTop, width: side, height: side }]}
        />
      </View>
      <CustomText unmask bold inverseColors={invert} style={styles.title}>
        {cardTitle}
      </CustomText>
      <CustomText unmask small color={invert ? colors.white : BODY_COLOR}>
        {cardBody}
      </CustomText>
    </Touchable>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  card: {
    minHeight: 220,
    padding: sizes.base * 2,
    borderRadius: 16,
    backgroundColor: colors.cardBackground,
  },
  inverted: { backgroundColor: colors.primary },
  imageArea: { minHeight: 110, alignItems: 'center' },
  image: { position: 'absolute' },
  title: { fontSize: 18, lineHeight: 22, marginVertical: sizes.base / 2 },
}));
