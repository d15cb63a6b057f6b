/** Whose personal data an account still needs. */
export const PersonalDataValidationStatus = {
  None: 'None',
  SessionHolder: 'SessionHolder',
  OtherAccountHolders: 'OtherAccountHolders',
  SessionHolderAndOthers: 'SessionHolderAndOthers',
  AccountDataValidationInactive: 'AccountDataValidationInactive',
} as const;
export type PersonalDataValidationStatus = (typeof PersonalDataValidationStatus)[keyof typeof PersonalDataValidationStatus];
