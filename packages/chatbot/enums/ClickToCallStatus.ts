/** How far a call-back of a person is. */
export const ClickToCallStatus = {
  Start: 'Start',
  Success: 'Success',
  Invalid: 'Invalid',
  NotAnswer: 'NotAnswer',
  Answer: 'Answer',
  Error: 'Error',
  Closed: 'Closed',
} as const;
export type ClickToCallStatus = (typeof ClickToCallStatus)[keyof typeof ClickToCallStatus];
