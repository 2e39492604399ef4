import { useWindowDimensions } from 'react-native';
import { useAccounts } from '@/app/frame/accounts/useAccounts';
import { Dropdown } from '@/app/ui/controls/dropdown/Dropdown';
import { makeStyles } from '@/app/ui/theme/makeStyles';
import { useTheme } from '@/app/ui/theme/ThemeProvider';

const ALL_ACCOUNTS = {
  label: 'All Accounts',
  value: 'allAccounts',
  testID: 'allAccountsDropdownOption',
};
const LIST_MAX_HEIGHT = 200;

interface AccountDropdownProps {
  testID?: string;
  /** A third of the screen at the least. */
  minWidth?: number;
}

/** Chooses all accounts or one. The choice is the app's own selection, which every screen follows. */
export function AccountDropdown({
  testID = 'accountDropdown',
  minWidth = 0,
}: AccountDropdownProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const { accounts, selectedAccountId, setSelectedAccountId } = useAccounts();
  if (accounts.length === 1) return null;

  const accountItems = accounts.map(({ id, nickname }, index) => ({
    label: nickname ?? '',
    value: id,
    testID: `account${index}`,
  }));

  return (
    <Dropdown
      aria-label="Account"
      testID={testID}
      items={[ALL_ACCOUNTS, ...accountItems]}
      value={selectedAccountId ?? ALL_ACCOUNTS.value}
      placeholder={ALL_ACCOUNTS.label}
      onSelectItem={({ value }) =>
        setSelectedAccountId(value === ALL_ACCOUNTS.value ? null : value)
      }
      openDirection="BOTTOM"
      maxHeight={LIST_MAX_HEIGHT}
      boxTextColor={colors.bodyTextInverse}
      containerStyle={styles.box}
      labelStyle={styles.label}
      style={[styles.picker, { minWidth: Math.max(minWidth, width / 3), maxWidth: width / 2 }]}
    />
  );
}

const useStyles = makeStyles(({ colors, sizes }) => ({
  picker: { flexShrink: 1, marginBottom: 0 },
  box: {
    minHeight: sizes.base * 4.5,
    gap: sizes.base / 2,
    paddingVertical: sizes.base / 2,
    paddingLeft: sizes.base * 1.5,
    paddingRight: sizes.base,
    borderRadius: sizes.base * 3,
    borderColor: colors.primary,
    backgroundColor: colors.primary,
  },
  label: { fontSize: sizes.bodyText, fontWeight: '500', color: colors.bodyTextInverse },
}));
