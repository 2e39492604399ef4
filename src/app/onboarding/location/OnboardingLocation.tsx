import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { Countries } from '@/app/identity/countries/Countries';
import { FormDropdown } from '@/app/ui/forms/FormDropdown';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { formatString, strings } from '@/app/vocabulary';
import { ContinueStep } from '../steps/ContinueStep';
import { useLocationForm } from './useLocationForm';

export function OnboardingLocation() {
  const { firstName } = useAccounts();
  const form = useLocationForm();

  return (
    <ContinueStep
      lockBottomButton
      message={formatString(strings.SIGN_UP.LOCATION.CHAT_MESSAGE, firstName)}
      unmaskMessage={false}
      loading={form.busy}
      onContinue={form.submit}
    >
      <FormDropdown
        searchable
        autoScroll
        control={form.control}
        name="country"
        label={strings.CREATE_ACCOUNT.COUNTRY}
        items={Countries.dropDownItems}
        onSelectItem={({ value }) => form.resetZipCodeFor(value)}
      />
      {form.hasZipCode && (
        <FormTextInput
          autoFocus
          control={form.control}
          name="zipCode"
          label={strings.CREATE_ACCOUNT.ZIP_CODE}
          mask="[00000]"
          keyboardType="number-pad"
          error={form.zipCodeRefusal}
          onChangeText={form.clearZipCodeRefusal}
          onFocus={form.clearZipCodeRefusal}
        />
      )}
    </ContinueStep>
  );
}
