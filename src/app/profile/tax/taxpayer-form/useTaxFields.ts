import { useRef } from 'react';
import type { DropdownHandle } from '@/app/ui/controls/dropdown/Dropdown';
import { useFieldOrder } from '@/app/ui/forms/useFieldOrder';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { FilingType, type TaxInformationField } from './taxPayerValues';
import type { TaxPayerForm } from './useTaxPayerForm';

const IDENTITY_FIELDS = [
  'firstName',
  'lastName',
  'address1',
  'address2',
  'city',
  'state',
  'zipCode',
] as const;
const INDIVIDUAL_FIELDS = [...IDENTITY_FIELDS, 'socialSecurityNumber'] as const;
const BUSINESS_FIELDS = [...IDENTITY_FIELDS, 'businessName', 'ein'] as const;

export type TaxFields = ReturnType<typeof useTaxFields>;

/** The props that bind each field to the form, and to its place in the focus order. */
export function useTaxFields({ control, filingType, setFocus }: TaxPayerForm) {
  const { colors } = useTheme();
  const stateDropdown = useRef<DropdownHandle>(null);
  const { inOrder, toolbarArrows } = useFieldOrder<TaxInformationField>(
    filingType === FilingType.Business ? BUSINESS_FIELDS : INDIVIDUAL_FIELDS,
    (name) => (name === 'state' ? stateDropdown.current?.focus() : setFocus(name)),
  );

  const textField = (name: TaxInformationField) =>
    ({
      ...inOrder(name),
      control,
      autoCapitalize: 'words',
      backgroundColor: colors.background,
    }) as const;

  const stateField = {
    ref: stateDropdown,
    control,
    name: 'state',
    containerStyle: { backgroundColor: colors.background },
    onOpen: inOrder('state').onFocus,
    onSelectItem: () => setFocus('zipCode'),
  } as const;

  return { textField, stateField, toolbarArrows };
}
