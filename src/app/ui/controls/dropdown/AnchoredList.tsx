import { useEffect, useState, type ComponentProps, type RefObject } from 'react';
import { useWindowDimensions, View, type LayoutRectangle, type ViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/app/ui/layout/useKeyboardHeight';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useFontScale } from '@/app/ui/theme/useFontScale';
import { Popup } from '../Popup';
import { ChoiceList, LIST_PADDING, SEARCH_HEIGHT, useRowHeight } from './ChoiceList';
import { placeList, type OpenDirection } from './placeList';

const EDGE = 8;
/** The longest kind of account and its tick fit, in a text of normal size. */
const MIN_WIDTH = 200;
/** The half row shows that the list goes on. */
const VISIBLE_ROWS = 5.5;

interface AnchoredListProps<Value extends string> extends ComponentProps<typeof ChoiceList<Value>> {
  label: string;
  boxRef: RefObject<ViewInstance | null>;
  openDirection?: OpenDirection;
  maxHeight?: number;
  onDismiss: () => void;
}

/** An open list of choices, right under or over the box that it belongs to. */
export function AnchoredList<Value extends string>({
  label,
  boxRef,
  openDirection = 'BOTTOM',
  maxHeight,
  onDismiss,
  ...listProps
}: AnchoredListProps<Value>) {
  const styles = useStyles();
  const window = useWindowDimensions();
  const insets = useSafeAreaInsets();
  const { keyboardHeight } = useKeyboardHeight();
  const rowHeight = useRowHeight();
  const { limitedFontScale } = useFontScale();
  const [box, setBox] = useState<LayoutRectangle>();

  // The screen beneath moves when the keyboard comes or goes.
  useEffect(() => {
    boxRef.current?.measureInWindow((x, y, width, height) => setBox({ x, y, width, height }));
  }, [boxRef, keyboardHeight, window.width, window.height]);

  const rowCount = Math.max(1, listProps.items.length);
  const aroundRows = LIST_PADDING * 2 + (listProps.searchable ? SEARCH_HEIGHT : 0);
  const tallest = maxHeight ?? aroundRows + VISIBLE_ROWS * rowHeight;
  const place =
    box &&
    placeList({
      box,
      room: {
        top: insets.top + EDGE,
        bottom: window.height - Math.max(insets.bottom, keyboardHeight) - EDGE,
        right: window.width - EDGE,
      },
      height: Math.min(aroundRows + rowCount * rowHeight, tallest),
      minWidth: MIN_WIDTH * Math.max(1, limitedFontScale),
      direction: openDirection,
    });

  return (
    <Popup label={label} onDismiss={onDismiss}>
      <View style={[styles.list, place ?? { height: tallest, opacity: 0 }]}>
        <ChoiceList {...listProps} />
      </View>
    </Popup>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  list: {
    position: 'absolute',
    overflow: 'hidden',
    borderRadius: sizes.base * 1.5,
    backgroundColor: colors.dropDownBackground,
    boxShadow: `0 4px 16px ${colors.dropDownBoxShadow}`,
  },
}));
