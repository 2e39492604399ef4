/** Where a pie chart's first slice is centred. */
export const OrientDirection = {
  Left: 'left',
  Right: 'right',
  Top: 'top',
  Bottom: 'bottom',
} as const;

export type OrientDirection = (typeof OrientDirection)[keyof typeof OrientDirection];
