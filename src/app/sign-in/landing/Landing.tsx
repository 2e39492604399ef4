import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFlagIdentification } from '@/app/frame/flags/useFlagIdentification';
import { LogoWordmark } from '@/app/ui/artwork/LogoWordmark';
import { AppButton } from '@/app/ui/buttons/AppButton';
import { Block } from '@/app/ui/layout/Block';
import { EntranceAnimation } from '@/app/ui/layout/EntranceAnimation';
import { useTheme } from '@/app/ui/theme/ThemeProvider';
import { strings } from '@/app/vocabulary';
import { ConsumerJwtConfirmation } from './ConsumerJwtConfirmation';
import { HelpAndVersion } from './HelpAndVersion';
import { LandingPicture } from './LandingPicture';
import { SecretScreenButton } from './SecretScreenButton';
import { useGuestChat } from './useGuestChat';
import { useLandingActions } from './useLandingActions';

export function Landing() {
  const { colors } = useTheme();
  const insets = useSafeAreaInsets();
  const { signUp, logIn, askQuestion } = useLandingActions();
  useGuestChat();
  useFlagIdentification();

  return (
    <Block flex testID="landingScreen" backgroundColor={colors.background}>
      <ConsumerJwtConfirmation />
      <Block flex justifyEvenly style={{ paddingTop: insets.top }}>
        <EntranceAnimation delay={200}>
          <SecretScreenButton>
            <LogoWordmark />
          </SecretScreenButton>
        </EntranceAnimation>
        <EntranceAnimation delay={300}>
          <LandingPicture />
        </EntranceAnimation>
      </Block>
      <Block container testID="bottomComponent" style={{ paddingBottom: insets.bottom }}>
        <EntranceAnimation delay={400}>
          <AppButton
            py1
            testID="signUpLandingLink"
            title={strings.LANDING.SIGN_UP}
            titleInsert={strings.LANDING.FREE}
            underlineInsert
            onPress={signUp}
          />
        </EntranceAnimation>
        <EntranceAnimation delay={500}>
          <AppButton
            py1
            inverse
            testID="logInButton"
            title={strings.LANDING.LOG_IN}
            onPress={logIn}
          />
        </EntranceAnimation>
        <EntranceAnimation fadeInPlace delay={1000} duration={1000}>
          <HelpAndVersion onAskQuestion={askQuestion} />
        </EntranceAnimation>
      </Block>
    </Block>
  );
}
