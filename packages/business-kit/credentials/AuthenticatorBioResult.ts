/** How a biometric check ended. */
export const AuthenticatorBioResult = { Cancel: 'Cancel', Failed: 'Failed', Success: 'Success' } as const;
export type AuthenticatorBioResult = (typeof AuthenticatorBioResult)[keyof typeof AuthenticatorBioResult];
