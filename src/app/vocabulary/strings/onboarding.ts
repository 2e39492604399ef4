/*
 * Gathers the wording met while an investor gets started: accreditation, the international
 * welcome, first funding and confirmation of the investment. Most texts are literals, but the
 * support contacts come from `settings` and the accreditation criteria and statements from
 * `draftWording`. Those values are read once, when this module is first evaluated, and stored as
 * plain properties, so a later change to either source object does not reach the texts already
 * built here. Both imports must therefore be fully initialised before this object is created; an
 * import cycle leading back here could break that.
 */
import { settings } from '@/platform/settings';
import { draftWording } from './draftWording';

/**
 * Link labels are kept apart from their sentences so that a screen can style or link them
 * separately. With "FAQ" and "preview our loans", FAQ_OR_LOANS reads "visit our FAQ.  Or, preview
 * our loans." In TERMS_AND_CONDITIONS the order carries meaning: {0} is the document whose terms
 * are agreed to, {1} the one whose receipt is acknowledged. The asterisk ending BULLET_ONE points
 * to FINE_TEXT, so keep or drop both together. Amounts and periods are part of the wording and
 * follow no setting: by FINE_TEXT a $999 withdrawal bears the wire fee, one of exactly $1,000 does
 * not.
 */
export const onboarding = {
  ACCREDITED_INVESTORS: {
    ACCREDITED_PERKS: 'Perks of being an Summit Investor:',
    ACCREDITED_PERK_BULLET_1:
      "Insider access to early releases of new features and investment opportunities, before they're available to the public",
    ACCREDITED_PERK_BULLET_2: 'Exclusive access to our Summit Investor-only loans',
    ACCREDITED_PERK_BULLET_3:
      'Access to new Alderquay offering categories before they are released to the full Alderquay platform via Alderquay Kiln.',
    ELIGIBILITY: 'Who is Eligible to Join?',
    ELIGIBILITY_DESCRIPTION:
      'Based on SEC regulations, this program is only open to accredited investors, who meet one of these two criteria:',
    ELIGIBILITY_BULLET_1: draftWording.netWorthCriterion,
    ELIGIBILITY_BULLET_2: draftWording.incomeCriterion,
    ACCREDITED_CERTIFICATION: 'Accredited Investor Certification',
    AGREEMENT_COPY: draftWording.accreditationStatement,
    AGREEMENT_SIGNATURE_COPY: draftWording.accreditationSignature,
    SKIPPING_ACCREDITED: 'I do not wish to participate at this time',
  },

  INTERNATIONAL_LANDING: {
    WELCOME_HEADER: 'Welcome International Investor!',
    FAQ_OR_LOANS: 'if you have any questions, please visit our {0}.  Or, {1}.',
    GET_STARTED: "Let's Get Started",
    TEAM_WAITING: 'We have a team waiting to help you connect!',
    SUPPORT_CHAT: 'chat with support',
    SUPPORT_EMAIL: settings.SUPPORT_EMAIL,
    SUPPORT_PHONE: settings.SUPPORT_PHONE,
    HOURS_LABEL: 'HOURS OF OPERATION:',
    HOURS_OF_OPERATION: 'Mon. - Fri. from 9AM - 6PM EST',
    FINE_TEXT:
      '*Users will be charged a wire fee (to be debited from your transfer) for withdrawals of less than $1,000.00 USD',
    FAQ: 'FAQ',
    PREVIEW_LOANS: 'preview our loans',
    BULLET_ONE:
      'International users must fund their account via wire with a minimum transfer amount of $5,000.00 USD.*',
    BULLET_TWO: 'Allow 3-5 business days for your funds to appear in your Alderquay account.',
    BULLET_THREE:
      'Funds must remain in your Alderquay account for a minimum of 30 days before they can be withdrawn.',
  },

  ONBOARDING_TRANSFER_FUNDS: {
    CHAT_MESSAGE: 'Great, how much would you be looking invest into the Corbel Portfolio? {0}',
    CHAT_INSERT: 'We recommend $1,000 to build wealth faster.',
  },

  ONBOARDING_SKIP: {
    SKIP_TEXT: 'Skip',
  },

  ONBOARD_COMPLETE: {
    SKIP: 'Skip for Now',
  },

  TRANSFER_CONFIRMATION: {
    VERIFY_INVESTMENT: 'Verify Investment',
    TERMS_AND_CONDITIONS:
      'I authorize Alderquay to make a one-time withdrawal from my bank account. These funds will be committed to the purchase of this investment. I agree to the terms of the {0} and acknowledge receipt of these agreements and of the {1}.',
    SUBSCRIPTION_AGREEMENT: 'Subscription Agreement',
    OFFERING_CIRCULAR: 'Offering Circular',
    TERMS_ERROR_MESSAGE: 'You must consent to the terms and conditions to continue.',
  },

  INVESTOR_CREATE_ACCOUNT_SUCCESS: {
    SUCCESS: 'Congratulations, your Alderquay Investor account has successfully been opened!',
    SUCCESS_MESSAGE:
      'Now that your Alderquay Investor account has been created, add funds to invest.',
    BUTTON: 'Add Funds',
  },
};
