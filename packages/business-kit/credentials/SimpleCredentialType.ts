/** One way in which the customer proves who they are. */
export const SimpleCredentialType = {
  None: 'None',
  Sms: 'Sms',
  Bio: 'Bio',
  BioTouchId: 'BioTouchId',
  BioFaceId: 'BioFaceId',
  MultiChannelPositions: 'MultiChannelPositions',
} as const;
export type SimpleCredentialType = (typeof SimpleCredentialType)[keyof typeof SimpleCredentialType];
