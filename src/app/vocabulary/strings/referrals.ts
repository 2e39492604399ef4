/*
 * Collects the wording for inviting friends, following their progress, explaining rejected codes
 * and choosing where rewards go. Reward and investment amounts are placeholders, so the offer can
 * change without touching the sentences, and the terms address is taken from `settings` when the
 * module loads. That entry is an address to open, not prose to display. Some texts begin in lower
 * case or end in a space because they continue a line whose other part, such as a friend's name,
 * is set beside them.
 */
import { settings } from '@/platform/settings';

/**
 * Placeholder order differs between texts, so check each one before reusing a list of arguments.
 * REFER_A_FRIEND_AMOUNT and the certificate's BODY take the reward first and the qualifying
 * investment second; REFERRAL_REMINDER takes the investment first and the bonus second, and
 * HOW_IT_WORKS_COPY2 takes only the investment. No dollar sign stands before these placeholders,
 * so amounts must arrive already formatted, as "$100" rather than 100. In UPCOMING_REWARDS {2} is
 * the plural ending: 1 with an empty ending gives "1 day", 3 with "s" gives "3 days". A
 * translation that forms plurals differently needs another pattern.
 */
export const referrals = {
  REFER_A_FRIEND: {
    REFER_A_FRIEND_AMOUNT:
      'Refer a friend and you’ll each receive a {0} Alderquay credit when your friend invests their first {1}.',
    REFER_A_FRIEND_MORE_DETAILS:
      'Credit will be received 30 days after your friend completes qualifying investment. {0}',
    MORE_DETAILS: 'More Details',
    TERMS_AND_CONDITIONS_LINK: settings.REFERRAL_TERMS_URL,
    SEND_INVITE: 'Invite a Friend',
    HOW_IT_WORKS: 'How it works',
    HOW_IT_WORKS_COPY1: 'Share your link with your friends and family.',
    HOW_IT_WORKS_COPY2:
      'Earn rewards when your friends create a Alderquay account and invest their first {0}.',
    HOW_IT_WORKS_COPY3: 'Invest your rewards!',
    SHARE_SHEET_COPY:
      'I’m using Alderquay to invest in real estate and earn passive income with 10% historical returns. We can both earn a {0} bonus if you sign up with my referral link: {1} or you can use my code, {2}.',
    LOADING_ERROR: 'There was an error retrieving the current referral information.',
    REFERRAL_REMINDER:
      "Hey! Don't forget to invest your first {0} with Alderquay. {1} referral bonus. {2}",
  },

  REFERRAL_REWARDS: {
    EARNED: 'Earned',
    COMPLETED: 'Completed',
    PENDING: 'Pending',
    YOUR_HISTORY: 'Your History',
    NO_REWARDS: "It looks like you haven't earned any rewards.",
    INVITE_FRIENDS: 'Invite a friend to earn rewards!',
    SEND_INVITE: 'Send Invite',
    AWARDED_TO_LABEL: 'to ',
    REMINDER_PROMPT: 'signed up.  Send them a reminder to invest.',
    REMINDER_CTA: 'Remind',
    UPCOMING_REWARDS:
      'has completed their first investment!  Your {0} will be available in {1} day{2}.',
    INVALID_CODE: 'Oops!  Looks like that code is invalid.',
    EXPIRED_CODE: 'Oops!  Looks like that code has expired.',
    CODE_ALREADY_USED: 'Oops!  Looks like that code was already used.',
    OWN_CODE: 'You cannot use your own referral code',
  },

  REFERRAL_CERTIFICATE: {
    CORBEL_PRODUCT_NAME: 'Corbel Portfolio',
    CORBEL_PRODUCT_DESCRIPTION: "Portfolio: Jan '25",
    TITLE: 'Refer and Earn {0}',
    BODY: 'Get {0} in the Corbel Portfolio when your friend invests their first {1} or more.',
  },

  REWARDS_SETTINGS: {
    TITLE: 'Select your preferred account',
    DETAIL: 'You will receive your referral rewards in this account',
    BUTTON: 'Update Preferences',
    SUCCESS_MESSAGE: 'Settings saved',
  },
};
