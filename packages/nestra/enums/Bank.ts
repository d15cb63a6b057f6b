/** The banks of the group. */
export const Bank = {
  OrvalisTvq: 'OrvalisTvq',
  ZevurOziz: 'ZevurOziz',
} as const;
export type Bank = (typeof Bank)[keyof typeof Bank];
