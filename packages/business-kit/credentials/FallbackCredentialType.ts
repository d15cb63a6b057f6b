/** Biometrics, and another way where they can't be used. */
export const FallbackCredentialType = {
  BioPasswordSms: 'BioPasswordSms',
  BioSms: 'BioSms',
  BioPassword: 'BioPassword',
  BioMultiChannelPositions: 'BioMultiChannelPositions',
} as const;
export type FallbackCredentialType = (typeof FallbackCredentialType)[keyof typeof FallbackCredentialType];
