/*
 * Gathers shared inputs, the flag list and the overlay simulator on one screen. The first currency
 * field and the bottom sheet edit the same amount, so a change in either shows in both, while the
 * second field has its own. Opening the sheet first focuses the first field and then waits for the
 * keyboard.
 */
import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';
import { PasswordInput } from '@/app/sign-in/password-input/PasswordInput';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { ToolbarButton } from '@/app/ui/buttons/ToolbarButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { BottomSheetAmountInput } from '@/app/ui/inputs/currency/BottomSheetAmountInput';
import { CurrencyInput } from '@/app/ui/inputs/currency/CurrencyInput';
import { TextInput } from '@/app/ui/inputs/text/TextInput';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import type { SheetHandle } from '@/app/ui/overlay/useDueSheet';
import { sleep } from '@/app/ui/timing/sleep';
import { FlagList } from './FlagList';
import { OverlaySimulator } from './OverlaySimulator';

/**
 * Amounts are whole cents, so 100,000 is 1,000.00 in the main unit.
 */
const INITIAL_CENTS = 100_000;
/**
 * How long `openSheet` waits between focusing the field and expanding the sheet.
 */
const KEYBOARD_RISE_MS = 400;

/** Lets staff try the shared controls on a real device. */
export function SecretScreenSandbox() {
  const [firstCents, setFirstCents] = useState(INITIAL_CENTS);
  const [secondCents, setSecondCents] = useState(INITIAL_CENTS);
  const firstField = useRef<TextInputInstance>(null);
  const sheet = useRef<SheetHandle>(null);

  // The order matters: focus calls up the keyboard, the pause gives it time to rise, and only then
  // does the sheet expand. The optional calls do nothing if a ref is not mounted, for instance
  // after leaving during the pause.
  async function openSheet() {
    firstField.current?.focus();
    await sleep(KEYBOARD_RISE_MS);
    sheet.current?.expand();
  }

  // The sheet is a sibling of `ScreenLayout`, not part of its content. Its Submit button just
  // closes it, as the amount is already updated through `setFirstCents`.
  return (
    <Block flex>
      <ScreenLayout
        headerLeftComponent={<BackButton />}
        headerNavigationTitle="Secret Screen Sandbox"
      >
        <AppButton py2 title="Open Bottom Sheet" onPress={openSheet} />
        <CurrencyInput
          ref={firstField}
          leftJustify
          amountCents={firstCents}
          onAmountCentsChange={setFirstCents}
        />
        <Block my2>
          <CurrencyInput amountCents={secondCents} onAmountCentsChange={setSecondCents} />
        </Block>
        <TextInput label="Test" detail="Detail" onPress={() => undefined} />
        <PasswordInput label="Password" value="Password" />
        <FlagList />
        <OverlaySimulator />
      </ScreenLayout>
      <BottomSheetAmountInput
        ref={sheet}
        amountCents={firstCents}
        onAmountCentsChange={setFirstCents}
        toolbarButton={<ToolbarButton title="Submit" onPress={() => sheet.current?.close()} />}
      />
    </Block>
  );
}
