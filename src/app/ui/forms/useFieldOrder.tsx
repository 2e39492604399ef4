import { useState } from 'react';
import { ToolbarArrows } from '@/app/ui/buttons/ToolbarArrows';

/**
 * Steps through a form's fields with the return key and the keyboard toolbar's arrows. Spread
 * `inOrder(name)` on each field, and pass `toolbarArrows` to `ScreenLayout`.
 */
export function useFieldOrder<Name extends string>(
  names: readonly Name[],
  setFocus: (name: Name) => void,
) {
  const [selectedIndex, setSelectedIndex] = useState<number>();

  function inOrder(name: Name) {
    const index = names.indexOf(name);
    const next = names[index + 1];
    const onFocus = () => setSelectedIndex(index);
    if (!next) return { name, onFocus, returnKeyType: 'done' } as const;

    const onSubmitEditing = () => setFocus(next);
    return {
      name,
      onFocus,
      onSubmitEditing,
      returnKeyType: 'next',
      submitBehavior: 'submit',
    } as const;
  }

  const toolbarArrows = (
    <ToolbarArrows
      textInputRefs={names.map((name) => () => setFocus(name))}
      selectedIndex={selectedIndex}
      setSelectedIndex={setSelectedIndex}
    />
  );

  return { inOrder, toolbarArrows };
}
