/** What the device offers to recognise its owner. */
export const AuthenticatorBioType = {
  FaceId: 'faceId',
  TouchId: 'touchId',
  GenericBio: 'generic_bio',
  None: 'none',
} as const;
export type AuthenticatorBioType = (typeof AuthenticatorBioType)[keyof typeof AuthenticatorBioType];
