/** "1 month", "2 months". */
export const formatCount = (count: number, unit: string) =>
  `${count} ${unit}${count === 1 ? '' : 's'}`;
