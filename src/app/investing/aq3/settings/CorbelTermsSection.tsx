import { StyleSheet } from 'react-native';
import { useFeatureFlag } from '@/app/frame/flags/useFeatureFlag';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { DarkFlag, strings } from '@/app/vocabulary';
import { CorbelQuestionsLink } from '../../corbel/CorbelQuestionsLink';
import { CorbelTermsText } from '../corbel-terms/CorbelTermsText';
import { useCorbelTerms } from './useCorbelTerms';

const copy = strings.AQ3_SETTINGS;

export function CorbelTermsSection() {
  const { getBooleanFeatureFlag } = useFeatureFlag();
  const { isAccepted, isUnknown, isAccepting, accept } = useCorbelTerms();
  const isOffered = getBooleanFeatureFlag(DarkFlag.IsAQIndexEarlyAccessEnabled);
  if (!isAccepted && (!isOffered || isUnknown)) return null;

  return (
    <Block mx2>
      {isOffered && <Block divider />}
      <CustomText unmask bold large mt3 mb1 role="heading">
        {isAccepted ? copy.TERMS_AND_CONDITIONS : copy.NEW_TERMS_AND_CONDITIONS}
      </CustomText>
      <CorbelTermsText mb2>
        {isAccepted
          ? copy.REIT_EARLY_ACCESS_DESCRIPTION_ACCEPTANCE
          : copy.REIT_EARLY_ACCESS_DESCRIPTION}
      </CorbelTermsText>
      {!isAccepted && (
        <AppButton
          py1
          title={copy.REIT_ACCEPT}
          loading={isAccepting}
          onPress={accept}
          style={styles.accept}
        />
      )}
      <CustomText unmask textCenter={!isAccepted}>
        {copy.REIT_QUESTION}
        <CorbelQuestionsLink bold underline>
          {copy.REIT_LINK}
        </CorbelQuestionsLink>
      </CustomText>
    </Block>
  );
}

const styles = StyleSheet.create({ accept: { width: '50%' } });
