import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { TabBarClearance } from '@/app/frame/navigation/TabBarClearance';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { BuildFooter } from './BuildFooter';
import { SettingsListItem } from './SettingsListItem';
import { useMenuSections } from './useMenuSections';

const NAME_BONE = { width: 120 };

export function ProfileMenu() {
  const { firstName, lastName, email, user } = useAccounts();
  // The accounts load for ever for somebody who has none, and they must get to support too.
  const loading = !user;
  const sections = useMenuSections();

  return (
    <ScreenLayout fullBleed testID="profileMenuScreen">
      <Block container alignCenter mt1 mb2>
        <CustomText
          role="heading"
          large
          bold
          textCenter
          loading={loading}
          boneStyle={NAME_BONE}
          containerStyle={{ marginBottom: 4 }}
        >
          {firstName} {lastName}
        </CustomText>
        <CustomText textCenter loading={loading} boneStyle={NAME_BONE}>
          {email}
        </CustomText>
      </Block>
      {sections.map(({ heading, rows }) => (
        <Block key={heading} mb2>
          <CustomText unmask role="heading" semilight px2>
            {heading}
          </CustomText>
          {!loading && rows.map((row) => <SettingsListItem key={row.id} {...row} />)}
        </Block>
      ))}
      <Block container>
        <BuildFooter />
      </Block>
      <TabBarClearance />
    </ScreenLayout>
  );
}
