import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import graph from '@/app/images/Png/LandingGraphRealEstate.png';
import { CustomText } from '@/app/ui/text/CustomText';
import { settings } from '@/platform/settings';

/** Builds that are not for the stores name their flag environment over the picture. */
export function LandingPicture() {
  const height = useWindowDimensions().height / 2 - 150;

  return (
    <View>
      <Image aria-hidden source={graph} resizeMode="contain" style={{ width: '100%', height }} />
      {settings.ENV !== 'deploy' && (
        <CustomText unmask large textCenter color="#FFFFFF" containerStyle={styles.label}>
          {settings.ENV === 'adhoc' ? 'LD staging env' : 'LD test env'}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 26,
    alignSelf: 'center',
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderRadius: 16,
    backgroundColor: '#042341',
  },
});
