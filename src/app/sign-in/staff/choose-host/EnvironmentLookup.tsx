import { useAuth } from '@/app/frame/session/useAuth';
import { useBiometrics } from '@/app/sign-in/biometrics/useBiometrics';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { settings } from '@/platform/settings';

function flagEnvironment() {
  if (settings.ENV === 'deploy') return 'prod';
  return settings.ENV === 'adhoc' ? 'staging' : 'test';
}

export function EnvironmentLookup({ databaseServer }: { databaseServer: string }) {
  const { customHostName } = useAuth();
  const { keyId: deviceId } = useBiometrics();

  return (
    <Block mt3>
      <CustomText role="heading" large bold mb1>
        Environment Lookup
      </CustomText>
      <Row isHeader title="Description" value="Value" />
      <Row title="Environment" value={settings.ENV} />
      <Row title="Custom Host Name" value={customHostName ?? 'not set'} />
      <Row title="Realtime Database Server" value={databaseServer} />
      <Row title="Launch Darkly" value={flagEnvironment()} />
      <Row title="LD Device Id" value={deviceId} />
      <Row title="OneSignal" value={settings.ENV === 'deploy' ? 'prod' : 'test'} />
    </Block>
  );
}

function Row({ title, value, isHeader }: { title: string; value: string; isHeader?: boolean }) {
  return (
    <Block row alignCenter divider py1>
      <CustomText small flex bold={isHeader}>
        {title}
      </CustomText>
      <CustomText small flex right selectable bold={isHeader}>
        {value}
      </CustomText>
    </Block>
  );
}
