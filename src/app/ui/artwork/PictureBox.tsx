import { StyleSheet, type ViewStyle } from 'react-native';
import { Block, type BlockProps } from '@/app/ui/layout/Block';

export interface PictureBoxProps extends BlockProps {
  canvas: [width: number, height: number];
}

/**
 * Takes whatever size its style leaves out from the canvas. Screen readers skip it unless it is
 * given an `aria-label`.
 */
export function PictureBox({ canvas, style, ...props }: PictureBoxProps) {
  const isDecorative = props['aria-label'] === undefined;

  return (
    <Block
      aria-hidden={isDecorative}
      accessible={!isDecorative}
      role={isDecorative ? undefined : 'img'}
      {...props}
      style={[missingSize(canvas, StyleSheet.flatten(style) ?? {}), style]}
    />
  );
}

function missingSize(
  [width, height]: PictureBoxProps['canvas'],
  given: Pick<ViewStyle, 'width' | 'height'>,
) {
  const hasWidth = given.width !== undefined;
  const hasHeight = given.height !== undefined;
  if (hasWidth && hasHeight) return null;
  return hasWidth || hasHeight ? { aspectRatio: width / height } : { width, height };
}
