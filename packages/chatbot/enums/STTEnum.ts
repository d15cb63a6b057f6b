/** Whether the open context takes dictated answers. */
export const STTEnum = {
  Enable: 'Enable',
  Disable: 'Disable',
} as const;
export type STTEnum = (typeof STTEnum)[keyof typeof STTEnum];
