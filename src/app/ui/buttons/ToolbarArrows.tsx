import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet } from 'react-native';
import { Block } from '@/app/ui/layout/Block';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Touchable } from './Touchable';

/** A reference to a text input, or the function that opens a control which takes no focus. */
type Field = { readonly current: { focus(): void } | null } | (() => void);

interface ToolbarArrowsProps {
  /** The form's fields, in order. */
  textInputRefs: readonly Field[];
  /** The position of the field that has the focus, if one has. */
  selectedIndex: number | null | undefined;
  setSelectedIndex: (index: number) => void;
}

const ARROWS = [
  { label: 'Previous field', Icon: ChevronUp, step: -1 },
  { label: 'Next field', Icon: ChevronDown, step: 1 },
];

/** Moves the focus through a form: `ScreenLayout`'s `toolbarArrows`. */
export function ToolbarArrows({
  textInputRefs,
  selectedIndex,
  setSelectedIndex,
}: ToolbarArrowsProps) {
  const { colors } = useTheme();

  function moveTo(index: number) {
    const field = textInputRefs[index];
    setSelectedIndex(index);
    if (typeof field === 'function') field();
    else field?.current?.focus();
  }

  return (
    <Block row>
      {ARROWS.map(({ label, Icon, step }) => {
        const target = (selectedIndex ?? -1) + step;
        const disabled = target < 0 || target >= textInputRefs.length;
        return (
          <Touchable
            key={label}
            series="fieldArrows"
            aria-label={label}
            disabled={disabled}
            onPress={() => moveTo(target)}
            style={styles.arrow}
          >
            <Icon size={24} color={disabled ? colors.gray3 : colors.bodyText} />
          </Touchable>
        );
      })}
    </Block>
  );
}

const styles = StyleSheet.create({
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
