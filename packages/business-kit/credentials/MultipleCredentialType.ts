/** Several ways, of which the customer chooses one. */
export const MultipleCredentialType = { SmsMultiChannelPositions: 'SmsMultiChannelPositions' } as const;
export type MultipleCredentialType = (typeof MultipleCredentialType)[keyof typeof MultipleCredentialType];
