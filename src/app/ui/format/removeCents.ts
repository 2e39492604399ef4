/** "$1,000.50" becomes "$1,000". */
export function removeCents(moneyText: string): string {
  return moneyText.replace(/\.\d{2}$/, '');
}
