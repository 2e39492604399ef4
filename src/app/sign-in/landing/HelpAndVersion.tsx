import { useBuildNumber } from '@/app/frame/hosts/useBuildNumber';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { strings } from '@/app/vocabulary';
import { settings } from '@/platform/settings';

const SMALL_PRINT = { unmask: true, xsmall: true, textCenter: true, color: '#000000A8' };

export function HelpAndVersion({ onAskQuestion }: { onAskQuestion: () => unknown }) {
  const version = useBuildNumber();
  const { ENV, BRANCH_NAME, COMMIT_SHA } = settings;
  const showsSource = ENV === 'adhoc' && BRANCH_NAME !== '' && COMMIT_SHA !== '';

  return (
    <Block alignCenter pb1>
      <Block
        isTouchableOpacity
        role="link"
        py1
        hitSlop={8}
        style={{ paddingBottom: 12 }}
        onPress={onAskQuestion}
      >
        <CustomText {...SMALL_PRINT} underline>
          {strings.LANDING.QUESTIONS}
        </CustomText>
      </Block>
      <CustomText {...SMALL_PRINT}>{version}</CustomText>
      {showsSource && <CustomText {...SMALL_PRINT}>{`${BRANCH_NAME} ${COMMIT_SHA}`}</CustomText>}
    </Block>
  );
}
