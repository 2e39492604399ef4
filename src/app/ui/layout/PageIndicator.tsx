import { View } from 'react-native';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { Block, type BlockProps } from './Block';

interface PageIndicatorProps extends BlockProps {
  count: number;
  /** Counted from 0. An index equal to `count` shows every step as done. */
  index: number;
}

export function PageIndicator({ count, index, style, ...blockProps }: PageIndicatorProps) {
  const styles = useStyles();
  const step = Math.min(index + 1, count);

  return (
    <Block
      row
      alignCenter
      justifyCenter
      accessible
      role="img"
      aria-label={`Step ${step} of ${count}`}
      {...blockProps}
      style={[styles.row, style]}
    >
      {Array.from({ length: count }, (_, position) => (
        <View
          key={position}
          style={[
            styles.dot,
            position <= index && styles.reached,
            position === index && styles.current,
          ]}
        />
      ))}
    </Block>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  row: { gap: sizes.base },
  dot: {
    width: sizes.base,
    height: sizes.base,
    borderRadius: sizes.base / 2,
    backgroundColor: colors.gray2,
  },
  reached: { backgroundColor: colors.primary },
  current: { width: sizes.base * 3 },
}));
