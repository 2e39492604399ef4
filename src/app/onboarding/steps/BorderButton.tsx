import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import { Touchable, type TouchableProps } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';

const MIN_WIDTH = 291;
const SIDE_INSETS = 32;
const SUBTITLE_COLOR = '#838696';

interface BorderButtonProps extends Omit<TouchableProps, 'children'> {
  /** A text inside it needs `noContainer`. */
  title?: ReactNode;
  subTitle?: string;
  roundedCorners?: boolean;
  alignLeft?: boolean;
}

/** One of the answers that a step offers. */
export function BorderButton({
  title,
  subTitle,
  selected,
  roundedCorners = false,
  alignLeft = false,
  style,
  ...props
}: BorderButtonProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const minWidth = Math.min(MIN_WIDTH, width - SIDE_INSETS);

  return (
    <Touchable
      selected={selected}
      {...props}
      style={[
        styles.button,
        { minWidth },
        selected && styles.selected,
        roundedCorners && styles.rounded,
        style,
      ]}
    >
      <Block alignStart={alignLeft} alignCenter={!alignLeft}>
        <CustomText unmask medium defaultLineHeight textCenter={!alignLeft}>
          {title}
        </CustomText>
        {subTitle ? (
          <CustomText
            unmask
            small
            color={SUBTITLE_COLOR}
            defaultLineHeight={!alignLeft}
            textCenter={!alignLeft}
          >
            {subTitle}
          </CustomText>
        ) : null}
      </Block>
    </Touchable>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  button: {
    minHeight: 62,

    justifyContent: 'center',
    paddingVertical: sizes.base,
    paddingHorizontal: sizes.base * 2,
    borderRadius: sizes.borderButtonBorderRadius,
    backgroundColor: colors.borderButtonBackground,
  },
  selected: { borderWidth: sizes.borderButtonBorderWidth, borderColor: colors.primary },
  rounded: { paddingVertical: sizes.base * 1.5, borderRadius: 21 },
}));
