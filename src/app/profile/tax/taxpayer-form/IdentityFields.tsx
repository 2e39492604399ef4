import { Card } from '@/app/ui/cards/Card';
import { states } from '@/app/ui/format/states';
import { FormDropdown } from '@/app/ui/forms/FormDropdown';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { Block } from '@/app/ui/layout/Block';
import { strings } from '@/app/vocabulary';
import type { TaxFields } from './useTaxFields';

const { TAX_CENTER } = strings;

/** The name and address that tax forms are issued to. */
export function IdentityFields({
  textField,
  stateField,
}: Pick<TaxFields, 'textField' | 'stateField'>) {
  return (
    <Card mt2 pb1>
      <FormTextInput {...textField('firstName')} label={TAX_CENTER.FIRST_NAME} />
      <FormTextInput {...textField('lastName')} label={TAX_CENTER.LAST_NAME} />
      <FormTextInput {...textField('address1')} label={TAX_CENTER.ADDRESS} />
      <FormTextInput
        {...textField('address2')}
        label={TAX_CENTER.ADDRESS_2}
        labelDecorator="(Optional)"
      />
      <FormTextInput {...textField('city')} label={TAX_CENTER.CITY} />
      <Block row>
        <Block flex mr2>
          <FormDropdown
            {...stateField}
            label="State"
            placeholder="Select"
            items={states}
            searchable
            autoScroll
          />
        </Block>
        <Block flex>
          <FormTextInput
            {...textField('zipCode')}
            label={TAX_CENTER.ZIP_CODE}
            keyboardType="number-pad"
          />
        </Block>
      </Block>
    </Card>
  );
}
