/** The customer's profile on the savings service. */
export const ProfileType = {
  Manager: 'Manager',
  Consultant: 'Consultant',
} as const;
export type ProfileType = (typeof ProfileType)[keyof typeof ProfileType];
