import {
  IntercomScreenName,
  presentIntercomCustomWorkflow,
} from '@/app/frame/support/presentIntercomCustomWorkflow';
import { CustomText, type CustomTextProps } from '@/app/ui/text/CustomText';

/** An inline link that starts a support chat about the Corbel Portfolio. */
export function CorbelQuestionsLink(textProps: CustomTextProps) {
  return (
    <CustomText
      noContainer
      {...textProps}
      onPress={() => presentIntercomCustomWorkflow(IntercomScreenName.CorbelInvestmentExperience)}
    />
  );
}
