/*
 * Draws one property photo with a position counter and arrows to its neighbours. It keeps no index
 * of its own: an arrow reports the wanted place through onMove, and the parent decides what to
 * show. The layers depend on their order in the tree, with the placeholder first, the real picture
 * over it, and the counter and arrows on top.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Image, View } from 'react-native';
import placeholder from '@/app/images/Png/image_loading.png';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

interface PhotoProps {
  address: string;
  /**
   * Given to the frame as well as to both images: the images are positioned absolutely and take up
   * no room, so without it the frame would collapse.
   */
  size: { width: number; height: number };
  /** Counted from 0. */
  place: number;
  /**
   * Decides where the next arrow ends. With place 0 and a count of 1, the counter reads "1 of 1"
   * and neither arrow is drawn.
   */
  count: number;
  /**
   * Gets the new place, also counted from 0. Arrows exist only where there is a neighbour, so the
   * value stays within 0 and count - 1 as long as place does.
   */
  onMove: (place: number) => void;
}

export function Photo({ address, size, place, count, onMove }: PhotoProps) {
  const { colors } = useTheme();
  const styles = useStyles();

  return (
    <View style={[styles.frame, size]}>
      {/* It shows until the photo has loaded, and for good when that fails. */}
      <Image aria-hidden source={placeholder} resizeMode="cover" style={[styles.picture, size]} />
      <Image
        accessible
        role="img"
        aria-label="Photo of the property"
        source={{ uri: address }}
        resizeMode="cover"
        style={[styles.picture, size]}
      />
      <CustomText unmask small inverseColors containerStyle={styles.counter}>
        {`${place + 1} of ${count}`}
      </CustomText>
      {place > 0 && (
        <Touchable
          series="photoArrows"
          aria-label="Previous photo"
          onPress={() => onMove(place - 1)}
          style={[styles.edge, { left: 0 }]}
        >
          <View style={styles.disc}>
            <ChevronLeft size={24} color={colors.white} />
          </View>
        </Touchable>
      )}
      {place + 1 < count && (
        <Touchable
          series="photoArrows"
          aria-label="Next photo"
          onPress={() => onMove(place + 1)}
          style={[styles.edge, { right: 0 }]}
        >
          <View style={styles.disc}>
            <ChevronRight size={24} color={colors.white} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

/**
 * Each edge stretches from top to bottom, so the whole side strip reacts to a press and not only
 * the disc in its middle.
 */
const useStyles = makeStyles(({ colors, sizes }) => ({
  frame: {
    borderRadius: sizes.base * 2,
    boxShadow: `6px 6px ${sizes.base}px ${colors.imageDropShadow}`,
  },
  picture: { position: 'absolute', borderRadius: sizes.base * 2 },
  counter: {
    position: 'absolute',
    right: sizes.base * 2,
    bottom: sizes.base * 2,
    paddingHorizontal: sizes.base,
    paddingVertical: 2,
    borderRadius: sizes.base * 2,
    backgroundColor: colors.backgroundLight,
  },
  edge: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    width: sizes.base * 6,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { padding: 4, borderRadius: sizes.base * 2, backgroundColor: colors.backgroundLight },
}));
