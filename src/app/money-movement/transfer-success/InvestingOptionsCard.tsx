import { Image, StyleSheet } from 'react-native';
import cityscapeGraph from '@/app/images/Png/cityscape-graph.png';
import { BlobShape } from '@/app/ui/artwork/BlobShape';
import { Card } from '@/app/ui/cards/Card';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';

export function InvestingOptionsCard() {
  return (
    <Card>
      <Block row alignCenter>
        <Block aria-hidden alignCenter justifyCenter>
          <BlobShape style={styles.blob} />
          <Image source={cityscapeGraph} resizeMode="contain" style={styles.picture} />
        </Block>
        <Block flex ml2>
          <CustomText unmask bold defaultLineHeight mb1>
            {strings.FUNDS_TRANSFER_SUCCESS.VIEW_OPTIONS_TITLE}
          </CustomText>
          <CustomText unmask small light>
            {strings.FUNDS_TRANSFER_SUCCESS.VIEW_OPTIONS}
          </CustomText>
        </Block>
      </Block>
    </Card>
  );
}

const styles = StyleSheet.create({
  blob: { width: 120, height: 120 },
  picture: { position: 'absolute', width: 96, height: 96 },
});
