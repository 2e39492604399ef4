import { supportChat } from '@/platform/support-chat';

/** The screens that have a support workflow of their own. */
export const IntercomScreenName = {
  CorbelInvestmentExperience: 'corbelPortfolioTermsAndConditions',
} as const;
type ScreenName = (typeof IntercomScreenName)[keyof typeof IntercomScreenName];

function tagChatWith(currentAqAppScreen: ScreenName | 'none') {
  return supportChat.updateUser({ customAttributes: { currentAqAppScreen } });
}

/** Opens a new support message, tagged so that the screen's workflow starts. Never fails. */
export async function presentIntercomCustomWorkflow(screen: ScreenName) {
  try {
    await tagChatWith(screen);
    await supportChat.presentMessageComposer();
    await tagChatWith('none');
  } catch (error) {
    console.log('Intercom: error presenting the custom workflow', error);
  }
}
