import { useController } from 'react-hook-form';
import { Card } from '@/app/ui/cards/Card';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import { Selection } from '../Selection';
import { TaxNumberField } from './TaxNumberField';
import { EIN, SSN } from './taxNumbers';
import { FilingType } from './taxPayerValues';
import type { TaxFields } from './useTaxFields';
import type { TaxPayerForm } from './useTaxPayerForm';

const { TAX_CENTER } = strings;

interface FilingFieldsProps extends Pick<TaxFields, 'textField'> {
  form: TaxPayerForm;
}

/** The choice of filing type, and the fields that it calls for. */
export function FilingFields({ form, textField }: FilingFieldsProps) {
  const { payer, filingType, control } = form;
  const { field } = useController({ control, name: 'filingType' });

  return (
    <>
      <Block mt3 role="radiogroup" aria-label={TAX_CENTER.FILING_TYPE}>
        <CustomText unmask>{TAX_CENTER.FILING_TYPE}</CustomText>
        {Object.values(FilingType).map((type) => (
          <Selection
            key={type}
            unmask
            label={type}
            isSelected={type === filingType}
            onPress={() => field.onChange(type)}
          />
        ))}
      </Block>

      {filingType === FilingType.Business ? (
        <Card key={FilingType.Business} mt2 pb1>
          <FormTextInput {...textField('businessName')} label={TAX_CENTER.BUSINESS_NAME} />
          <TaxNumberField
            {...textField('ein')}
            label={TAX_CENTER.EIN}
            submitBehavior="submit"
            kind={EIN}
            stored={payer?.obfuscatedEin}
          />
        </Card>
      ) : (
        <Card key={FilingType.Individual} mt2 pb1>
          <TaxNumberField
            {...textField('socialSecurityNumber')}
            testID="socialInput"
            label={TAX_CENTER.SOCIAL_SECURITY_NUMBER}
            kind={SSN}
            stored={payer?.obfuscatedSsn}
          />
        </Card>
      )}
    </>
  );
}
