import { useIsFocused } from '@react-navigation/native';
import { useLayoutEffect, useRef, useState } from 'react';
import { Keyboard, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';
import { useStableCallback } from '@/app/ui/callbacks/useStableCallback';
import { formatCents } from '@/app/ui/format/formatCents';
import { Block } from '@/app/ui/layout/Block';
import { formatString, strings } from '@/app/vocabulary';
import { LARGEST_TYPED_CENTS } from '../currency/readTypedCents';
import { TextInputHint } from '../text/TextInputHint';
import { NumberPad } from './NumberPad';
import { padEntry, padText, pressKey, type PadEntry, type PadKey } from './padEntry';
import { PresetAmounts } from './PresetAmounts';
import { SlidingAmount } from './SlidingAmount';
import { TypedAmount } from './TypedAmount';
import { useShake } from './useShake';

const PAD_SHARE_OF_SCREEN = 0.45;

interface CenteredCurrencyInputProps {
  amountCents: number;
  setFieldValue: (amountCents: number) => void;
  amountCentsError?: string;
  /** Preset amounts, one chip each. */
  buttonValuesInCents?: readonly number[];
  showMinimumInvestmentHint?: boolean;
  /** The minimum that the hint names: the one that the screen enforces. */
  minimumCents?: number;
  /** An on-screen pad in place of the system keyboard. */
  numberPad?: boolean;
  /** The largest amount that the pad accepts, in cents. */
  maxValue?: number;
  autoFocus?: boolean;
  shouldShowEditIcon?: boolean;
}

export function CenteredCurrencyInput({
  amountCents,
  setFieldValue,
  amountCentsError,
  buttonValuesInCents,
  showMinimumInvestmentHint,
  minimumCents = 10_000,
  numberPad,
  maxValue = LARGEST_TYPED_CENTS,
  autoFocus = true,
  shouldShowEditIcon = true,
}: CenteredCurrencyInputProps) {
  const { height } = useWindowDimensions();
  const { shakeStyle, shake } = useShake();
  const [typed, setTyped] = useState<PadEntry>();
  const isFocused = useIsFocused();
  // Whoever comes back to the page finds the amount proposed, and types another over it.
  if (typed && !isFocused) setTyped(undefined);
  const typedEntry = typed?.cents === amountCents ? typed : undefined;
  // A busy phone hands over several presses before it draws the first.
  const latest = useRef({ cents: amountCents, entry: typedEntry });
  useLayoutEffect(() => {
    latest.current = { cents: amountCents, entry: typedEntry };
  });

  function note(cents: number, entry?: PadEntry) {
    latest.current = { cents, entry };
    setTyped(entry);
  }

  // A new function for each amount would draw all twelve keys again at every press.
  const enterKey = useStableCallback((key: PadKey) => {
    const { cents, entry } = latest.current;
    // Over an amount that was proposed or picked, a key begins a new one: "750" is not $500,750.
    const next = pressKey(entry ?? padEntry(0), key, maxValue);
    if (!next) return shake();
    note(next.cents, next);
    if (next.cents !== cents) setFieldValue(next.cents);
  });

  function selectPreset(cents: number) {
    // The preset may equal what was typed, and must not be typed on.
    Keyboard.dismiss();
    note(cents);
    setFieldValue(cents);
  }

  return (
    <Block px2 alignCenter fullWidth>
      {numberPad ? (
        <Animated.View style={shakeStyle}>
          <SlidingAmount text={padText(typedEntry ?? padEntry(amountCents))} />
        </Animated.View>
      ) : (
        <TypedAmount
          amountCents={amountCents}
          onAmountCentsChange={setFieldValue}
          autoFocus={autoFocus}
          shouldShowEditIcon={shouldShowEditIcon}
        />
      )}
      <Block px3>
        {showMinimumInvestmentHint && !amountCentsError ? (
          <TextInputHint unmask>{minimumHint(minimumCents)}</TextInputHint>
        ) : (
          <TextInputHint errorHint errorText={amountCentsError} />
        )}
      </Block>
      {buttonValuesInCents && (
        <PresetAmounts
          valuesInCents={buttonValuesInCents}
          amountCents={amountCents}
          onSelect={selectPreset}
        />
      )}
      {numberPad && <NumberPad height={height * PAD_SHARE_OF_SCREEN} onPressKey={enterKey} />}
    </Block>
  );
}

function minimumHint(cents: number) {
  // The text brings its own dollar sign.
  const dollars = formatCents(cents).replace(/^\$|\.00$/g, '');
  return formatString(strings.TRANSFERS.MINIMUM_FUNDS_TRANSFER_DETAIL, dollars);
}
