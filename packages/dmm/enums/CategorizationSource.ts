/** Who set the category of a transaction. */
export const CategorizationSource = {
  CategorizationEngine: 'CategorizationEngine',
  SimilarityEngine: 'SimilarityEngine',
  User: 'User',
} as const;
export type CategorizationSource = (typeof CategorizationSource)[keyof typeof CategorizationSource];
