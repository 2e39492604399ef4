import { useWindowDimensions } from 'react-native';
import { IdentityIllustration } from '@/app/ui/artwork/IdentityIllustration';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';

export function DocumentHeading({ title }: { title: string }) {
  const { width, height } = useWindowDimensions();

  return (
    <Block alignCenter mb1>
      <IdentityIllustration style={{ width: width * 0.3, height: height * 0.176 }} />
      <CustomText unmask role="heading" xlarge bold textCenter mt2>
        {title}
      </CustomText>
    </Block>
  );
}
