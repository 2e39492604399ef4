import type { ComponentProps } from 'react';
import { FormTextInput } from '@/app/ui/forms/FormTextInput';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import type { ProfileValues } from './profileForm';

/** A text field on one of the form's cards. */
export function ProfileItem(props: ComponentProps<typeof FormTextInput<ProfileValues>>) {
  const { colors } = useTheme();

  return <FormTextInput autoCapitalize="words" backgroundColor={colors.background} {...props} />;
}
