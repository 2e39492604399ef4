/** What an amount grows to with yearly compounding, in the amount's own unit. */
export function createCompoundInterestProjection(amount: number, rate = 0.1, years = 10): number {
  return Math.round(amount * (1 + rate) ** years);
}
