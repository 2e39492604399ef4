import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useRef, useState } from 'react';
import { TextInput as NativeTextInput, View, type ViewInstance } from 'react-native';
import { AnchoredList } from '@/app/ui/controls/dropdown/AnchoredList';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { digitsOf } from '../text/digitsOf';
import type { NativeFieldProps } from '../text/TextInput';
import type { FrameProps } from '../text/TextInputContainer';
import { useCaretAmongDigits } from '../text/useCaretAmongDigits';
import { useFocusFlag } from '../text/useFocusFlag';
import { useInputStyles } from '../text/useInputStyles';
import type { PhoneCountry } from './PhoneCountry';
import {
  countryByCode,
  formatNationalNumber,
  isInternational,
  PHONE_COUNTRIES,
  readInternationalNumber,
} from './phoneNumbers';

const COUNTRY_ITEMS = PHONE_COUNTRIES.map(({ name, cca2, flag, callingCode }) => ({
  label: `${flag}  ${name} (${callingCode})`,
  value: cca2,
  testID: `phoneCountry${cca2}`,
}));

interface PhoneFieldProps
  extends
    Omit<NativeFieldProps, 'defaultValue' | 'onChangeText' | 'style'>,
    Pick<FrameProps, 'isError' | 'containerStyle'> {
  /** The national number, without the calling code. */
  value: string;
  onChangePhoneNumber: (phoneNumber: string) => void;
  selectedCountry: PhoneCountry;
  onChangeSelectedCountry: (country: PhoneCountry) => void;
}

export function PhoneField({
  value,
  onChangePhoneNumber,
  selectedCountry,
  onChangeSelectedCountry,
  isError,
  containerStyle,
  ...fieldProps
}: PhoneFieldProps) {
  const { colors, sizes } = useTheme();
  const { input, inputBorder } = useInputStyles();
  const styles = useStyles();
  const boxRef = useRef<ViewInstance>(null);
  const [isFocused, focusHandlers] = useFocusFlag(fieldProps);
  const caretProps = useCaretAmongDigits(value);
  const [isPicking, setIsPicking] = useState(false);

  function enter(text: string, country: PhoneCountry) {
    if (country.cca2 !== selectedCountry.cca2) onChangeSelectedCountry(country);
    onChangePhoneNumber(formatNationalNumber(text, country));
  }

  // A number may bring its own calling code, whether typed, pasted or filled in by the system.
  function changeText(text: string) {
    if (!isInternational(text)) return enter(text, selectedCountry);
    const read = readInternationalNumber(text);
    // "+4" names no country yet. "+44" does, and then leaves the field.
    if (!read) return onChangePhoneNumber(`+${digitsOf(text)}`);

    // "+1" alone does not tell the countries apart that share it.
    const isShared = !read.phoneNumber && read.country.callingCode === selectedCountry.callingCode;
    enter(read.phoneNumber, isShared ? selectedCountry : read.country);
  }

  return (
    <View
      ref={boxRef}
      style={[
        inputBorder,
        styles.box,
        isError && styles.error,
        isFocused && styles.focused,
        containerStyle,
      ]}
    >
      <Block
        isTouchableOpacity
        aria-label={`Country, ${selectedCountry.name}`}
        aria-expanded={isPicking}
        testID="phoneCountryPicker"
        onPress={() => setIsPicking(true)}
        style={styles.flagBox}
      >
        <CustomText large isAdaptive={false}>
          {selectedCountry.flag}
        </CustomText>
        <ChevronDown size={16} color={colors.bodyText} />
      </Block>
      <View style={styles.divider} />
      <CustomText bold maxFontSizeMultiplier={sizes.maxFontMultiplier} style={input}>
        {selectedCountry.callingCode}
      </CustomText>
      <NativeTextInput
        aria-label="Phone number"
        autoFocus
        autoComplete="tel"
        keyboardType="phone-pad"
        keyboardAppearance={colors.keyboardAppearance}
        maxFontSizeMultiplier={sizes.maxFontMultiplier}
        placeholder="mobile number"
        placeholderTextColor={colors.gray4}
        {...fieldProps}
        {...focusHandlers}
        {...caretProps}
        value={value}
        onChangeText={changeText}
        style={[input, styles.number]}
      />
      {isPicking && (
        <AnchoredList
          label="Country"
          boxRef={boxRef}
          items={COUNTRY_ITEMS}
          value={selectedCountry.cca2}
          searchable
          autoScroll
          onDismiss={() => setIsPicking(false)}
          onSelect={(item) => {
            setIsPicking(false);
            enter(value, countryByCode(item.value) ?? selectedCountry);
          }}
        />
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  box: {
    width: '100%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    borderColor: colors.clear,
    backgroundColor: colors.phoneInputBackground,
  },
  error: { borderColor: colors.error },
  focused: { borderColor: colors.primary },
  flagBox: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: sizes.base / 2,
    paddingHorizontal: sizes.base * 1.5,
  },
  divider: {
    width: 1,
    height: sizes.base * 3,
    marginRight: sizes.base * 1.5,
    backgroundColor: colors.bodyTextLight,
  },
  number: { flex: 1, minWidth: 0, alignSelf: 'stretch', paddingHorizontal: sizes.base },
}));
