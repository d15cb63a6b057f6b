export const DocumentType = {
  None: 'None',
  All: 'All',
  UnifiedGeneralConditions: 'UnifiedGeneralConditions',
  StaticFin: 'StaticFin',
  DynamicFin: 'DynamicFin',
} as const;
export type DocumentType = (typeof DocumentType)[keyof typeof DocumentType];
