/** The path of a slice, with which the types of its actions begin. */
export const BusinessAppSliceName = {
  USER: '@@business-app/user',
  INTERFACE: '@@business-app/interface',
  LOG: '@@business-app/log',
} as const;
