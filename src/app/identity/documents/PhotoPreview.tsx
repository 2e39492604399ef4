import { Image, StyleSheet, useWindowDimensions } from 'react-native';
import { CameraIllustration } from '@/app/ui/artwork/CameraIllustration';
import { Block } from '@/app/ui/layout/Block';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { Hidden } from '@/platform/observability';
import type { Photo } from '@/platform/photos/types';

// On a short screen the panel gives way, so that "Take Photo" stays in view under it.
const HEIGHT_OF_THE_REST = 420;
const SMALLEST_PANEL = 140;

export function PhotoPreview({ photo }: { photo: Photo | undefined }) {
  const styles = useStyles();
  const { width, height } = useWindowDimensions();
  const room = Math.max(height - HEIGHT_OF_THE_REST, SMALLEST_PANEL);
  const panelHeight = Math.min((width - 32) * 0.75, room);

  return (
    <Block alignCenter justifyCenter my2 p2 style={[styles.panel, { height: panelHeight }]}>
      {photo ? (
        <Hidden style={styles.frame}>
          <Image
            accessible
            role="img"
            aria-label="Your document"
            source={{ uri: photo.uri }}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
          />
        </Hidden>
      ) : (
        <CameraIllustration style={{ width: width * 0.3 }} />
      )}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  panel: {
    borderRadius: sizes.base,
    backgroundColor: colors.cardBackgroundLight,
  },
  frame: { flex: 1, alignSelf: 'stretch', borderRadius: sizes.base, overflow: 'hidden' },
}));
