import { draftWording } from './draftWording';

it('keeps the placeholders that the screens fill with links and names', () => {
  const placeholders = Object.entries(draftWording).flatMap(([name, text]) => {
    const found = text.match(/\{\d\}/g);
    return found ? [[name, found.join('')]] : [];
  });

  expect(Object.fromEntries(placeholders)).toEqual({
    corbelTermsInvitation: '{0}{1}',
    autoInvestorAccountOpened: '{0}{0}',
    plaidDisclaimer: '{0}',
    limitsOfTheOffer: '{0}',
    loanFootnote: '{0}',
    loanOfferingNotice: '{0}{1}{2}',
  });
});
