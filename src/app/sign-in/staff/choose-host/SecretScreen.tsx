/*
 * Lets staff switch the app to another backend host and reach the other tools on the same screen.
 * The host and the custom environment name come from `useHostChoice`, while the database server is
 * read and set separately through `useRealtimeDatabase`. A tapped host goes to `chooseHost` at
 * once, but a typed name stays in the hook's state until the back button calls `saveAndLeave`. The
 * sandbox and the admin login open by navigation.
 */
import { useAppNavigation } from '@/app/frame/navigation/useAppNavigation';
import { useRealtimeDatabase } from '@/app/frame/remote-config/useRealtimeDatabase';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { RadioButton } from '@/app/ui/controls/RadioButton';
import { BackButton } from '@/app/ui/header/BackButton';
import { TextInput } from '@/app/ui/inputs/text/TextInput';
import { Block } from '@/app/ui/layout/Block';
import { ScreenLayout } from '@/app/ui/layout/ScreenLayout';
import { CustomText } from '@/app/ui/text/CustomText';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { Host, Navigation, navigationTitle, RealtimeDatabaseServer } from '@/app/vocabulary';
import { DatabaseServerPicker } from './DatabaseServerPicker';
import { DeepLinkTester } from './DeepLinkTester';
import { EnvironmentLookup } from './EnvironmentLookup';
import { useHostChoice } from './useHostChoice';

/** Where staff choose the backend, and the way to their other tools. */
export function SecretScreen() {
  const navigation = useAppNavigation();
  const { colors } = useTheme();
  const { host, chooseHost, customName, setCustomName, saveAndLeave } = useHostChoice();
  const { realtimeDatabaseServer, setRealtimeDatabaseServer } = useRealtimeDatabase();
  // With no server set, Production stands in. The lookup and the picker both get this resolved
  // value, so they agree; the fallback itself is not written back.
  const databaseServer = realtimeDatabaseServer ?? RealtimeDatabaseServer.Production;

  // `saveAndLeave` navigates back by itself, hence `doNotGoBack` on the button: a refused name
  // must keep the screen open. The name field shows only while the stored host is Custom.
  return (
    <ScreenLayout
      headerLeftComponent={<BackButton doNotGoBack onPress={saveAndLeave} />}
      headerNavigationTitle={navigationTitle(Navigation.SecretScreen)}
    >
      <Block role="radiogroup" aria-label="Host">
        {Object.values(Host).map((choice) => (
          <RadioButton key={choice} isChecked={choice === host} onPress={() => chooseHost(choice)}>
            <CustomText large>{choice}</CustomText>
          </RadioButton>
        ))}
      </Block>
      {host === Host.Custom && (
        <Block relativeInset mt1>
          <TextInput
            label="environment name (pr-1234)"
            value={customName}
            onChangeText={setCustomName}
            autoCapitalize="none"
            autoCorrect={false}
          />
        </Block>
      )}
      <EnvironmentLookup databaseServer={databaseServer} />
      <Block row>
        <AppButton
          flex
          mr1
          secondary
          backgroundColor={colors.gray2}
          title="Sandbox Screen"
          onPress={() => navigation.navigate(Navigation.SecretScreenSandbox)}
        />
        <AppButton
          flex
          title="Admin Login"
          onPress={() => navigation.navigate(Navigation.AssumeIdentity)}
        />
      </Block>
      <DatabaseServerPicker chosen={databaseServer} onChoose={setRealtimeDatabaseServer} />
      <DeepLinkTester />
    </ScreenLayout>
  );
}
