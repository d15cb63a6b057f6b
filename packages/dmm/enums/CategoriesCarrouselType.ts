/** The categories that a carousel or drawer shows. */
export const CategoriesCarrouselType = { INCOME: 'income', OUTCOME: 'outcome' } as const;
export type CategoriesCarrouselType = (typeof CategoriesCarrouselType)[keyof typeof CategoriesCarrouselType];
