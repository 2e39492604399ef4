import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { ComponentType } from 'react';
import type { TintedPictureProps } from '@/app/ui/artwork/Drawing';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';

export interface SettingsRow {
  id: string;
  icon: ComponentType<TintedPictureProps>;
  label: string;
  onPress: () => unknown;
}

/** A menu row that runs from edge to edge: put it in a `fullBleed` screen. */
export function SettingsListItem({ id, icon: Icon, label, onPress }: SettingsRow) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  const { imageScale } = useFontScale();
  const iconSize = sizes.base * 4 * imageScale;

  return (
    <Pressable
      role="button"
      testID={`${id}Button`}
      onPress={() => onPress()}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon color={colors.bodyText} style={{ width: iconSize, height: iconSize }} />
      <CustomText unmask flex>
        {label}
      </CustomText>
      <ChevronRight size={sizes.base * 2 * imageScale} strokeWidth={3} color={colors.bodyText} />
    </Pressable>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.base * 2,
    minHeight: sizes.base * 6.5,
    paddingHorizontal: sizes.base * 2,
    backgroundColor: colors.background,
  },
  pressed: { backgroundColor: '#EAEAEA' },
}));
