import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  Keyboard,
  type StyleProp,
  type TextStyle,
  type ViewInstance,
  type ViewStyle,
} from 'react-native';
import { Block, type BlockProps } from '@/app/ui/layout/Block';
import { SelectBox } from '../SelectBox';
import { AnchoredList } from './AnchoredList';
import type { DropdownItem } from './DropdownItem';
import type { OpenDirection } from './placeList';
import { useReportAfterClose } from './useReportAfterClose';

export interface DropdownHandle {
  /** Opens the list, so a dropdown can stand among the fields that a return key steps through. */
  focus(): void;
}

interface DropdownProps<Value extends string> extends Omit<BlockProps, 'ref' | 'onPress'> {
  items: readonly DropdownItem<Value>[];
  /** Nothing shows as chosen when no item has this value. */
  value?: string | null;
  onSelectItem?: (item: Pick<DropdownItem<Value>, 'label' | 'value'>) => void;
  /** What is being chosen. */
  'aria-label': string;
  placeholder?: string;
  isError?: boolean;
  searchable?: boolean;
  /** Opens scrolled to the chosen item. */
  autoScroll?: boolean;
  openDirection?: OpenDirection;
  maxHeight?: number;
  /** Rarely needed: an open list covers the screen, so two are never open at once. */
  open?: boolean;
  /** Asks the caller to flip `open`. */
  setOpen?: () => void;
  onOpen?: () => void;
  /** For the texts and the glyphs. */
  color?: string;
  /** For the closed box. */
  boxTextColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  /** How many lines the closed box may give to the choice. One, unless given. */
  labelLines?: number;
  ref?: Ref<DropdownHandle>;
}

export function Dropdown<Value extends string>({
  items,
  value,
  onSelectItem,
  'aria-label': name,
  placeholder = 'Select an item',
  isError,
  searchable,
  autoScroll,
  openDirection,
  maxHeight,
  open,
  setOpen,
  onOpen,
  color,
  boxTextColor = color,
  containerStyle,
  labelStyle,
  labelLines,
  testID,
  ref,
  ...blockProps
}: DropdownProps<Value>) {
  const boxRef = useRef<ViewInstance>(null);
  const [isOpenInside, setIsOpenInside] = useState(false);
  const isOpen = open ?? isOpenInside;
  const report = useReportAfterClose((item: DropdownItem<Value>) =>
    onSelectItem?.({ label: item.label, value: item.value }),
  );

  function toggle() {
    if (setOpen) setOpen();
    else setIsOpenInside(!isOpen);
  }

  function openList() {
    if (isOpen) return;
    Keyboard.dismiss();
    toggle();
    onOpen?.();
  }

  useImperativeHandle(ref, () => ({ focus: openList }));

  return (
    <Block mb1 {...blockProps}>
      <SelectBox
        ref={boxRef}
        name={name}
        text={items.find((item) => item.value === value)?.label}
        placeholder={placeholder}
        icon={isOpen ? ChevronUp : ChevronDown}
        isOpen={isOpen}
        isError={isError}
        color={boxTextColor}
        testID={testID}
        onPress={isOpen ? toggle : openList}
        style={containerStyle}
        textStyle={labelStyle}
        numberOfLines={labelLines}
      />
      {isOpen && (
        <AnchoredList
          {...{ items, value, searchable, autoScroll, openDirection, maxHeight, color, boxRef }}
          label={name}
          onDismiss={toggle}
          onSelect={(item) => {
            toggle();
            report(item);
          }}
        />
      )}
    </Block>
  );
}
