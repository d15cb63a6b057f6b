/** Whether a category comes from the bank or from the customer. */
export const CategoryType = {
  Canonical: 'Canonical',
  Personalized: 'Personalized',
} as const;
export type CategoryType = (typeof CategoryType)[keyof typeof CategoryType];
