import { id, knownBy, listOf, record } from '@vantor/core/answers';
import { given } from '@vantor/core/utilities';
import * as v from 'valibot';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { OperationEnum } from '#enums/OperationEnum.ts';
import { SideEffectOperationParameterType } from '#enums/SideEffectOperationParameterType.ts';

const parameter = record({ name: v.enum(SideEffectOperationParameterType), value: v.unknown() });

/** What the server asks the app to run next. */
const sideEffectOperation = record({
  operation: v.enum(OperationEnum),
  parameters: v.optional(listOf(parameter, knownBy('name', SideEffectOperationParameterType)), []),
});
export type SideEffectOperation = v.InferOutput<typeof sideEffectOperation>;
export const sideEffectOperations = v.optional(listOf(sideEffectOperation, knownBy('operation', OperationEnum)));

/** How far the server is with a command. */
const stage = record({
  correlationId: id,
  status: v.optional(v.enum(CommandStageStatusEnum)),
  requestedUnits: v.optional(v.number()),
  completedUnits: v.optional(v.number()),
});
export type CommandStageStatus = v.InferOutput<typeof stage>;

export const stageReply = record({
  payload: record({
    /** Absent when the server has nothing to say of the commands. */
    correlationIds: v.optional(listOf(stage)),
    pollingIntervalMilliseconds: v.optional(v.number()),
  }),
  sideEffectOperations,
});

/** Whether the server took a command, and under which id it tells how far it is. */
export const commandReply = record({
  metadata: v.union([
    record({ success: v.literal(false), correlationId: v.optional(id) }),
    record({ success: v.optional(v.literal(true), true), correlationId: id }),
  ]),
});
export type CommandReply = v.InferOutput<typeof commandReply>;

/** The answer to a change that is made at once. */
export const changeReply = record({
  metadata: v.optional(record({ success: v.optional(v.boolean(), true) }), { success: true }),
  data: given(record({ sideEffectOperations })),
});
export type ChangeReply = v.InferOutput<typeof changeReply>;
