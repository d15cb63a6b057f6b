/** The keyboard that the open context asks for. */
export const KeyboardEnum = {
  Number: 'Number',
  Text: 'Text',
  Disable: 'Disable',
} as const;
export type KeyboardEnum = (typeof KeyboardEnum)[keyof typeof KeyboardEnum];
