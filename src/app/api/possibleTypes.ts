/**
 * For the client's cache. Without it, the cache drops the fields of a fragment on an interface,
 * such as `bankAccount`, because it cannot tell that the record's type implements it.
 */
export const possibleTypes = {
  BankAccount: ['AlderquayInvestorAccount', 'DwollaBankAccount'],
  Customer: ['DwollaCustomer', 'OtherCustomer'],
  PdfDocument: ['OnDemandTaxSnapshot', 'PdfTaxForm'],
  SecurityOffering: ['GeneralizedSecurity', 'RealEstateLoan', 'Reit'],
  Transaction: ['Credit', 'Debit'],
};
