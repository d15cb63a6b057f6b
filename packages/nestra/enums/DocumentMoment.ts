/** When a document is to be accepted. */
export const DocumentMoment = {
  None: 'None',
  ServiceSubscription: 'ServiceSubscription',
} as const;
export type DocumentMoment = (typeof DocumentMoment)[keyof typeof DocumentMoment];
