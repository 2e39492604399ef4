export interface LineChartPoint {
  /** A calendar day, as the backend sent it. */
  date: string;
  /** Dollars. */
  value: number;
}
