import Delete from 'lucide-react-native/icons/delete';
import { View } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { PAD_ROWS, type PadKey } from './padEntry';

const KEY_NAMES: Partial<Record<PadKey, string>> = { '.': 'Decimal point', delete: 'Delete' };

interface NumberPadProps {
  height: number;
  onPressKey: (key: PadKey) => void;
}

export function NumberPad({ height, onPressKey }: NumberPadProps) {
  const { colors } = useTheme();
  const styles = useStyles();

  return (
    <View testID="numberPad" style={[styles.pad, { height }]}>
      {PAD_ROWS.map((keys) => (
        <View key={keys[0]} style={styles.row}>
          {keys.map((key) => (
            <Pressable
              key={key}
              role="button"
              series="numberPad"
              aria-label={KEY_NAMES[key] ?? key}
              onPress={() => onPressKey(key)}
              style={({ pressed }) => [styles.key, pressed && styles.pressedKey]}
            >
              {key === 'delete' ? (
                <Delete size={26} strokeWidth={1.5} color={colors.bodyText} />
              ) : (
                <CustomText xxlarge isAdaptive={false} selectable={false} style={styles.digit}>
                  {key}
                </CustomText>
              )}
            </Pressable>
          ))}
        </View>
      ))}
    </View>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  pad: { width: '100%', paddingTop: sizes.base * 2, gap: sizes.base },
  row: { flex: 1, flexDirection: 'row', gap: sizes.base },
  key: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: sizes.base * 2 },
  pressedKey: { backgroundColor: colors.backgroundSecondary },
  digit: { fontSize: 28 },
}));
