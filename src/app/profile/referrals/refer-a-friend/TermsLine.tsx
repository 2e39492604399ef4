import { useAnalytics } from '@/app/frame/analytics/useAnalytics';
import { mayBeIgnored } from '@/app/frame/requests/mayBeIgnored';
import { Block } from '@/app/ui/layout/Block';
import { CustomText } from '@/app/ui/text/CustomText';
import { AnalyticsEvent, formatString, strings } from '@/app/vocabulary';
import { links } from '@/platform/links';

const { REFER_A_FRIEND } = strings;

export function TermsLine() {
  const { sendEvent } = useAnalytics();

  function openTerms() {
    void mayBeIgnored(links.open(REFER_A_FRIEND.TERMS_AND_CONDITIONS_LINK));
    void sendEvent(AnalyticsEvent.ReferAFriendMoreDetails);
  }

  return (
    <Block role="link" isTouchableOpacity py1 onPress={openTerms}>
      <CustomText unmask small light textCenter>
        {formatString(
          REFER_A_FRIEND.REFER_A_FRIEND_MORE_DETAILS,
          <CustomText unmask noContainer small light underline>
            {REFER_A_FRIEND.MORE_DETAILS}
          </CustomText>,
        )}
      </CustomText>
    </Block>
  );
}
