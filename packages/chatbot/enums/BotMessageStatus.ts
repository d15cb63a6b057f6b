/** How the assistant's answer to the latest turn stands; it is stored as a number. */
export const BotMessageStatus = {
  Idle: 0,
  Loading: 1,
  Success: 2,
  Error: 3,
} as const;
export type BotMessageStatus = (typeof BotMessageStatus)[keyof typeof BotMessageStatus];
