/** What a stored picture belongs to. */
export const ImageContext = {
  None: 'None',
  Dashboard: 'Dashboard',
  Vault: 'Vault',
} as const;
export type ImageContext = (typeof ImageContext)[keyof typeof ImageContext];
