import * as v from 'valibot';

export const logEntrySchema = v.object({
  appVersion: v.string(),
  operationName: v.string(),
  message: v.string(),
  errorDescription: v.optional(v.string()),
  stackTrace: v.optional(v.string()),
  errorCode: v.optional(v.string()),
  /** The device and the user, each as JSON text. */
  moreInfos: v.array(v.object({ message: v.string() })),
  immediateShip: v.boolean(),
});
export type LogEntry = v.InferOutput<typeof logEntrySchema>;
