/*
 * The first of two linked test screens. Its Continue button is pinned to the bottom, outside the
 * scrollable text's place among the children, and opens `SandboxB`; the back button keeps its
 * default behaviour.
 */
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { Navigation } from '@/app/vocabulary';

export function SandboxA() {
  const navigation = useAppNavigation();

  return (
    <ScreenLayout
      headerLeftComponent={<BackButton />}
      pinnedBottomComponent={
        <AppButton py1 title="Continue" onPress={() => navigation.navigate(Navigation.SandboxB)} />
      }
    >
      <CustomText>This screen might stop you from continuing. Why though? Is it scary?</CustomText>
    </ScreenLayout>
  );
}
