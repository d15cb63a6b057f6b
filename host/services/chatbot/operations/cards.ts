import { fields, isRecord, type Operations } from '../../operation.ts';
import type { CardManagementReply } from '../contracts.ts';
import { hear, reply, withComponents } from '../conversation.ts';
import { cardSteps } from '../script/cardSteps.ts';
import { reads, textOf } from '../visit.ts';

export const cardOperations: Operations = {
  CardManagement: reads((visit): CardManagementReply => {
    const { customer, data } = visit;
    const sentMessageId = hear(customer, fields(data, { sentText: 'text' }).sentText);
    const currentFlow = isRecord(data.nextFlow) ? data.nextFlow : {};
    const answer = reply(visit, cardSteps(visit, textOf(currentFlow.subFlow)));
    return { ...withComponents(answer), sentMessageId, currentFlow };
  }),
};
