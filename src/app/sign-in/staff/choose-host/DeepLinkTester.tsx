import { useState } from 'react';
import { useDeepLinkTester } from '@/app/frame/deep-links/useDeepLinks';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { TextInput } from '@/app/ui/inputs/text/TextInput';

export function DeepLinkTester() {
  const { setUrl } = useDeepLinkTester();
  const [typedUrl, setTypedUrl] = useState('');

  return (
    <>
      <TextInput
        label="Deep Link URL"
        value={typedUrl}
        onChangeText={setTypedUrl}
        autoCapitalize="none"
        autoCorrect={false}
      />
      <AppButton py2 title="Click Deep Link" onPress={() => setUrl(typedUrl)} />
    </>
  );
}
