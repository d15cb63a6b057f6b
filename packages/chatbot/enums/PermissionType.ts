/** What the assistant may ask the customer to allow, in the service's own spelling. */
export const PermissionType = {
  ReadContacts: 'ReadContacs',
  GeoLocation: 'GeoLocation',
  VoiceRecognition: 'VoiceRecognition',
} as const;
export type PermissionType = (typeof PermissionType)[keyof typeof PermissionType];
