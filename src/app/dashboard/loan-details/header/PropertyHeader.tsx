/*
 * Sizes the photos from the screen width and lets them overlap the boundary between the address
 * and the dark panel. The overlap is used twice: as extra room below the address, and as a
 * negative margin that pulls the photos up into that room. A single photo stands alone; otherwise
 * a carousel and the arrows on its photos share one index, so swiping and pressing stay in step.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Carousel } from '@/app/ui/controls/Carousel';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { AppConstants } from '@/app/vocabulary';
import type { Loan } from '../Loan';
import { Photo } from './Photo';
import { photoAddresses } from './photoAddresses';
import { PropertyAddress } from './PropertyAddress';

const ADDRESS_MIN_HEIGHT = 160;
/** The share of a photo's height that lies above the dark panel. */
const OVERLAP = 7 / 20;
const BAND_RATIO = 13 / 28;

/** The address, and the photos that straddle the panel's top edge. */
export function PropertyHeader({ loan }: { loan: Loan | null }) {
  const { colors, sizes } = useTheme();
  const screenWidth = useWindowDimensions().width;
  // May point past the end when the loan changes, so it is clamped on its way to the carousel:
  // index 4 with 3 photos becomes 2, and with no photos 0.
  const [index, setIndex] = useState(0);

  const inset = sizes.base * 2;
  const width = screenWidth - 2 * inset;
  const size = { width, height: width * AppConstants.IMAGE_RATIO };
  // A photo 200 high is lifted by 70.
  const lift = size.height * OVERLAP;
  const photos = loan ? photoAddresses(loan) : [];
  // Set only for exactly one photo; an empty list still goes to the carousel.
  const [onlyPhoto] = photos.length === 1 ? photos : [];

  const renderPhoto = (address: string, place: number) => (
    <Photo address={address} size={size} place={place} count={photos.length} onMove={setIndex} />
  );

  return (
    <>
      <Block container style={{ minHeight: ADDRESS_MIN_HEIGHT, paddingBottom: lift + inset }}>
        <PropertyAddress loan={loan} />
      </Block>
      <Block backgroundColor={colors.bodyText} style={{ height: width * BAND_RATIO + sizes.base }}>
        <Block style={{ marginTop: -lift }}>
          {onlyPhoto ? (
            <Block ml2>{renderPhoto(onlyPhoto, 0)}</Block>
          ) : (
            <Carousel
              data={photos}
              index={Math.min(index, Math.max(0, photos.length - 1))}
              onIndexChange={setIndex}
              itemWidth={screenWidth}
              contentOffset={inset}
              renderItem={renderPhoto}
            />
          )}
        </Block>
      </Block>
    </>
  );
}
