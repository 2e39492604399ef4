import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import type { TintedPictureProps } from '@/app/ui/artwork/Drawing';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';

interface TransferOptionRowProps {
  icon: ComponentType<TintedPictureProps>;
  label: string;
  loading: boolean;
  onPress: () => unknown;
  testID: string;
}

export function TransferOptionRow({
  icon: Icon,
  label,
  loading,
  ...props
}: TransferOptionRowProps) {
  return (
    <Block row alignCenter py1 isTouchableOpacity aria-label={label} {...props}>
      <Icon style={styles.icon} />
      <CustomText unmask large flex ml2 wideBone loading={loading}>
        {label}
      </CustomText>
    </Block>
  );
}

const styles = StyleSheet.create({ icon: { width: 44, height: 44 } });
