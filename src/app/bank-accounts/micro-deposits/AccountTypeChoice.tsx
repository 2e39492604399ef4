import { useController, type Control } from 'react-hook-form';
import { RadioButton } from '@/app/ui/controls/RadioButton';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import type { BankAccountType, BankNumbers } from './bankNumbersSchema';

const { LINK_MICRODEPOSITS, MANAGE_ACCOUNTS } = strings;

const CHOICES: { type: BankAccountType; label: string }[] = [
  { type: 'checking', label: MANAGE_ACCOUNTS.MICRO_CHECKING },
  { type: 'savings', label: MANAGE_ACCOUNTS.MICRO_SAVINGS },
];

export function AccountTypeChoice({ control }: { control: Control<BankNumbers> }) {
  const { value, onChange } = useController({ control, name: 'accountType' }).field;

  return (
    <Block my2 role="radiogroup" aria-label={LINK_MICRODEPOSITS.ACCOUNT_TYPE}>
      <CustomText unmask bold>
        {LINK_MICRODEPOSITS.ACCOUNT_TYPE}
      </CustomText>
      {CHOICES.map(({ type, label }) => (
        <RadioButton key={type} isChecked={type === value} onPress={() => onChange(type)}>
          <CustomText unmask>{label}</CustomText>
        </RadioButton>
      ))}
    </Block>
  );
}
