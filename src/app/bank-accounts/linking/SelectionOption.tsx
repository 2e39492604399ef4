import type { ReactNode } from 'react';
import { Touchable } from '@/app/ui/buttons/Touchable';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';

interface SelectionOptionProps {
  label: string;
  detail: string;
  icon: ReactNode;
  /** Draws a bone in place of the texts. The card can still be pressed. */
  loading?: boolean;
  /** Ignores presses. */
  busy?: boolean;
  onPress: () => unknown;
  testID?: string;
}

/** The card of one way to link a bank. */
export function SelectionOption({ label, detail, icon, loading, ...props }: SelectionOptionProps) {
  const styles = useStyles();

  return (
    <Touchable aria-label={`${label.trim()}, ${detail}`} style={styles.card} {...props}>
      <Block mr2>{icon}</Block>
      <Block flex ml1 loading={loading} boneStyle={styles.bone}>
        <CustomText unmask light medium defaultLineHeight>
          {label}
        </CustomText>
        <CustomText small light lightItalic>
          {detail}
        </CustomText>
      </Block>
    </Touchable>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: sizes.base * 2,
    padding: sizes.base * 2,
    borderWidth: 1.5,
    borderRadius: 10,
    borderColor: colors.bodyTextLight,
  },
  bone: { minHeight: sizes.base * 4 },
}));
