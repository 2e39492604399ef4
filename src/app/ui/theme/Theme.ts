export const Theme = {
  Purple: 'purple',
  Aqua: 'aqua',
  Marlow: 'marlow',
  Light: 'light',
} as const;

export type Theme = (typeof Theme)[keyof typeof Theme];
