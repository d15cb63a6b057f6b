/** The host's transfer screen that a button opens; with none, it sends a message. */
export const ButtonTypeRedirect = {
  MbWay: 'MbWay',
  None: 'None',
  InternationalTransfer: 'InternationalTransfer',
  NationalTransfer: 'NationalTransfer',
} as const;
export type ButtonTypeRedirect = (typeof ButtonTypeRedirect)[keyof typeof ButtonTypeRedirect];
