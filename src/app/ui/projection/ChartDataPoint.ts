export interface ChartDataPoint {
  /** The point's key on the x axis: points with equal labels share one position. */
  label: string;
  /** Cents, the front bar. In a projection, the money contributed so far. */
  value: number;
  /** Cents, the back bar. In a projection, the balance with its interest. */
  secondValue?: number;
  /** ISO 8601, in UTC. */
  date: string;
}

export const POINT_LABEL_PATTERN = 'MM/dd/yy';
