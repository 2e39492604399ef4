export interface BarChartHandle {
  /** Grows the bars from the baseline again. */
  animate: () => void;
}
