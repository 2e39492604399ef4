/**
 * Apollo matches fragments against every answer, cached or not. Without this it cannot tell that a
 * fragment on an interface, such as `bankAccount`, applies to a record.
 */
export const possibleTypes = {
  BankAccount: ['AlderquayInvestorAccount', 'DwollaBankAccount'],
  Customer: ['DwollaCustomer', 'OtherCustomer'],
  PdfDocument: ['OnDemandTaxSnapshot', 'PdfTaxForm'],
  SecurityOffering: ['GeneralizedSecurity', 'RealEstateLoan', 'Reit'],
  Transaction: ['Credit', 'Debit'],
};
