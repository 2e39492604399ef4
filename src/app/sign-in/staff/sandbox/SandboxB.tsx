/*
 * The end of the walk from `SandboxA`: a success message and a back button.
 */
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';

export function SandboxB() {
  return (
    <ScreenLayout headerLeftComponent={<BackButton />}>
      <CustomText>Success!</CustomText>
    </ScreenLayout>
  );
}
