import { isRecord } from '@vantor/core/utilities';
import { OperationEnum } from '#enums/OperationEnum.ts';
import type { SideEffectOperation } from '#state/GetDmmResponse.ts';
import type { CommandStageStatus } from '#state/pending-operations/types.ts';
import { id, isOneOf, list, number, optional, type Reader, record, text } from '../readers.ts';

const isKnownOperation = isOneOf(OperationEnum);

const parameters: Reader<SideEffectOperation['parameters']> = (value, name) =>
  optional(list(record<SideEffectOperation['parameters'][number]>({})))(value, name) ?? [];
const operations = list(record<SideEffectOperation>({ parameters }));

/** What the server asks the app to run next; operations that this version doesn't know are left out. */
export const sideEffectOperations: Reader<SideEffectOperation[] | undefined> = optional((value, name) =>
  operations(Array.isArray(value) ? value.filter((entry) => isRecord(entry) && isKnownOperation(entry.operation)) : value, name),
);

interface Stages {
  /** Absent when the server has nothing to say of the commands. */
  correlationIds?: CommandStageStatus[];
  pollingIntervalMilliseconds?: number;
}

export const stageReply = record<{ payload: Stages; sideEffectOperations?: SideEffectOperation[] }>({
  payload: record<Stages>({
    correlationIds: optional(list(record<CommandStageStatus>({ correlationId: id }))),
    pollingIntervalMilliseconds: optional(number),
  }),
  sideEffectOperations,
});

/** Whether the server took a command, and under which id it tells how far it is. */
export type CommandMetadata = { success: true; correlationId: string } | { success: false; correlationId?: string };

interface ReplyData {
  sideEffectOperations?: SideEffectOperation[];
}

export interface CommandReply {
  metadata: CommandMetadata;
}

const commandMetadata: Reader<CommandMetadata> = (value, name) => {
  const { success, correlationId } = record<{ success?: boolean; correlationId?: string }>({ correlationId: optional(id) })(value, name);
  return success === false ? { success, correlationId } : { success: true, correlationId: text(correlationId, 'correlationId') };
};
export const commandReply = record<CommandReply>({ metadata: commandMetadata });

/** The answer to a change that is made at once. */
export interface ChangeReply {
  metadata: { success: boolean };
  data?: ReplyData;
}

const changeMetadata: Reader<ChangeReply['metadata']> = (value) => ({ success: !isRecord(value) || value.success !== false });
const data: Reader<ReplyData | undefined> = (value, name) =>
  isRecord(value) ? record<ReplyData>({ sideEffectOperations })(value, name) : undefined;
export const changeReply = record<ChangeReply>({ metadata: changeMetadata, data });
