import { StyleSheet } from 'react-native';
import { Pressable } from '@/app/ui/buttons/Pressable';
import { CheckBox } from '@/app/ui/controls/CheckBox';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { useOpenLink } from '@/app/ui/text/useOpenLink';
import { formatString, strings } from '@/app/vocabulary';

const { TERMS_AND_CONDITIONS, SUBSCRIPTION_AGREEMENT, OFFERING_CIRCULAR } =
  strings.TRANSFER_CONFIRMATION;

export function ConsentRow({ isTicked, onToggle }: { isTicked: boolean; onToggle: () => void }) {
  const openLink = useOpenLink();
  const documentLink = (title: string, address: string) => (
    <CustomText unmask noContainer small underline onPress={() => openLink(address)}>
      {title}
    </CustomText>
  );

  return (
    <Block row mt3>
      <CheckBox
        testID="termsAndConditionsCheckbox"
        aria-label="Agree to terms"
        isChecked={isTicked}
        onPress={onToggle}
      />
      {/* Only a larger target for the finger: the box is the control. */}
      <Pressable accessible={false} tabIndex={-1} onPress={onToggle} style={styles.terms}>
        <CustomText unmask small>
          {formatString(
            TERMS_AND_CONDITIONS,
            documentLink(SUBSCRIPTION_AGREEMENT, strings.URL.INDEX_SUBSCRIPTION_AGREEMENT_URL),
            documentLink(OFFERING_CIRCULAR, strings.URL.INDEX_OFFERING_CIRCULAR_URL),
          )}
        </CustomText>
      </Pressable>
    </Block>
  );
}

const styles = StyleSheet.create({ terms: { flex: 1, marginLeft: 12 } });
