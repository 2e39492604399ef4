/**
 * Holds the wording for account alerts and for asking permission to send push notifications,
 * including the directions shown when they are switched off. Several short entries are fragments
 * that fit into a longer sentence, which is why they are lower case. In the failed transfer text
 * {1} sits where a direction word reads correctly: "$50", "from", "Checking" and "contact support"
 * give "your funds transfer of $50 from Checking.  Please try again or contact support." The push
 * prompt's {0} likewise takes an activity noun, so "repayment" gives "your repayment activity".
 * Capitalising a fragment would show up in the middle of the sentence.
 */
export const notifications = {
  NOTIFICATION: {
    FAILED_FUNDS_TRANSFER:
      'We were unable to complete your funds transfer of {0} {1} {2}.  Please try again or {3}.',
    DIRECTION_FROM: 'from',
    DIRECTION_TO: 'to',
    PENDING_MICRO_DEPOSIT:
      'When your microdeposits appear in your bank account, verify the amounts here.',
    PENDING_MICRO_DEPOSIT_LINK: 'Verify',
    PENDING_MESSAGE: 'Your account is being verified. This can take a few minutes to complete.',
    MORE_INFORMATION_NEEDED: 'More information is needed to verify your identity.',
    VERIFY_INFO: 'Verify Info',
    BROKEN_MESSAGE: 'There was an issue verifying your identity.  Please contact support.',
    CONTACT_SUPPORT: 'Contact Support',
    DISMISS: 'Dismiss',
    BANK_ACCOUNT_ISSUE: 'There is an issue with the connected bank account',
    BANK_ACCOUNT_ISSUE_LINK: 'Fix Bank',
  },

  PUSH_NOTIFICATION_PROMPT: {
    CTA: 'Yes, Notify Me',
    SKIP: 'No, Thank You',
  },

  PUSH_NOTIFICATION_TEST: {
    TITLE: 'Get Account Updates',
    BODY: 'Would you like to be notified of your {0} activity?',
    INVESTMENT: 'investment',
    REPAYMENT: 'repayment',
    TRANSACTION: 'transaction',
    CTA_TEXT: 'Yes, Notify Me',
    SKIP_TEXT: 'Maybe Later',
  },

  SYSTEM_SETTINGS: {
    TITLE: 'Push Notifications Disabled',
    DETAIL:
      'To turn on notifications, go to "Settings," and tap the "Notifications" option.  Then, toggle on "Allow Notifications"',
    BUTTON: 'Take Me to Settings',
    TEXT_BUTTON: "Don't show this again",
  },
};
