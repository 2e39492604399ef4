import Check from 'lucide-react-native/icons/check';
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { TextInput } from '@/app/ui/inputs/text/TextInput';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import type { DropdownItem } from './DropdownItem';

export const SEARCH_HEIGHT = 53;
export const LIST_PADDING = 4;

export function useRowHeight() {
  return Math.max(44, 40 * useFontScale().limitedFontScale);
}

/** Accents and curly apostrophes do not count: one keyboard has them, and another puts them in unasked. */
function plainText(text: string) {
  const letters = text.normalize('NFD').replace(/[\u0300-\u036f]/g, '');
  return letters.replaceAll('’', "'").toLowerCase();
}

interface ChoiceListProps<Value extends string> {
  items: readonly DropdownItem<Value>[];
  value: string | null | undefined;
  onSelect: (item: DropdownItem<Value>) => void;
  searchable?: boolean;
  /** Starts scrolled to the chosen item. */
  autoScroll?: boolean;
  color?: string;
}

export function ChoiceList<Value extends string>({
  items,
  value,
  onSelect,
  searchable,
  autoScroll,
  color,
}: ChoiceListProps<Value>) {
  const { colors, sizes } = useTheme();
  const styles = useStyles();
  const rowHeight = useRowHeight();
  const listRef = useRef<ScrollViewInstance>(null);
  const [search, setSearch] = useState('');

  const wanted = plainText(search.trim());
  const matches = items.filter(({ label }) => plainText(label).includes(wanted));

  function scrollToStart() {
    const chosenRow = autoScroll && !wanted ? items.findIndex((item) => item.value === value) : 0;
    listRef.current?.scrollTo({ y: Math.max(0, chosenRow) * rowHeight, animated: false });
  }

  return (
    <>
      {searchable && (
        <TextInput
          aria-label="Search"
          placeholder="Search"
          value={search}
          onChangeText={setSearch}
          autoCapitalize="none"
          autoCorrect={false}
          backgroundColor={colors.background}
          containerStyle={styles.search}
        />
      )}
      <ScrollView
        ref={listRef}
        role="radiogroup"
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={scrollToStart}
        contentContainerStyle={styles.rows}
      >
        {matches.map((item) => (
          <Pressable
            key={item.key ?? item.value}
            role="radio"
            aria-checked={item.value === value}
            testID={item.testID}
            onPress={() => onSelect(item)}
            style={({ pressed }) => [styles.row, { height: rowHeight }, pressed && styles.pressed]}
          >
            <CustomText
              flex
              medium={item.value === value}
              defaultLineHeight
              // What tells two choices apart may stand at the end: a balance, or a bank's last digits.
              numberOfLines={2}
              maxFontSizeMultiplier={sizes.maxFontMultiplier}
              color={color}
            >
              {item.label}
            </CustomText>
            {item.value === value && <Check size={18} color={color ?? colors.bodyText} />}
          </Pressable>
        ))}
        {matches.length === 0 && (
          <CustomText unmask light textCenter style={{ lineHeight: rowHeight }}>
            Nothing to show
          </CustomText>
        )}
      </ScrollView>
    </>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  search: { marginTop: sizes.base, marginHorizontal: sizes.base },
  rows: { padding: LIST_PADDING },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.base,
    paddingVertical: 2,
    paddingHorizontal: sizes.base * 1.5,
    borderRadius: 20,
  },
  pressed: { backgroundColor: colors.backgroundAltInverse },
}));
