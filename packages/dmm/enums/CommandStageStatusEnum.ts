/** How far the server is with a command. */
export const CommandStageStatusEnum = {
  Pending: 'Pending',
  Ongoing: 'Ongoing',
  Done: 'Done',
  Error: 'Error',
} as const;
export type CommandStageStatusEnum = (typeof CommandStageStatusEnum)[keyof typeof CommandStageStatusEnum];
