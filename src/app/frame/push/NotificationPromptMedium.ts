/** The form in which the user met the soft prompt. */
export const NotificationPromptMedium = {
  Modal: 'modal',
  Screen: 'screen',
  Banner: 'banner',
} as const;
export type NotificationPromptMedium =
  (typeof NotificationPromptMedium)[keyof typeof NotificationPromptMedium];

/** The parameters of the prompt's analytics events. */
export function promptEventParams(screen: string, medium: NotificationPromptMedium) {
  return { screen: screen.charAt(0).toLowerCase() + screen.slice(1), medium };
}
