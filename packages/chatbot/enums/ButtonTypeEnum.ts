/** What a button of the assistant's does. */
export const ButtonTypeEnum = {
  Block: 'Block',
  Link: 'Link',
  Redirect: 'Redirect',
  RequestText: 'RequestText',
  Mode: 'Mode',
  Share: 'Share',
  Faq: 'Faq',
  Operation: 'Operation',
  Action: 'Action',
} as const;
export type ButtonTypeEnum = (typeof ButtonTypeEnum)[keyof typeof ButtonTypeEnum];
