import * as v from 'valibot';
import { given, givenText as text } from '#utilities/given.ts';

const flag = given(v.boolean());
const numericId = given(v.union([v.number(), v.string()]));

const entries = {
  dmm: given(v.looseObject({ accountId: text, transactionId: text, contextId: text })),
  bottomBarHeight: given(v.number()),
  chatbot: given(v.looseObject({ contextBlockId: text, contextMessage: text, isChatbotFirstStart: flag })),
  isChatbotFirstStart: flag,
  pushNotification: given(v.looseObject({ serviceId: text, conversationId: text, notificationId: text })),
  nestra: given(v.looseObject({ accountNumber: text, vaultId: numericId, accountId: numericId })),
};

/** What a flow starts with; each flow reads its own. */
export const additionalPropsSchema = v.looseObject(entries);
export type AdditionalProps = v.InferOutput<typeof additionalPropsSchema>;

/** Without what a launch asks for once. */
export const lastingProps = ({ chatbot: _chatbot, isChatbotFirstStart: _isFirst, pushNotification: _call, ...rest }: AdditionalProps) =>
  rest;
