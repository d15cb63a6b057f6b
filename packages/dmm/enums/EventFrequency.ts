/** How often a subscription is paid. */
export const EventFrequency = {
  Monthly: 'Monthly',
  Bimonthly: 'Bimonthly',
  Quarterly: 'Quarterly',
  SemiAnnually: 'SemiAnnually',
  Annually: 'Annually',
  Biannually: 'Biannually',
} as const;
export type EventFrequency = (typeof EventFrequency)[keyof typeof EventFrequency];
