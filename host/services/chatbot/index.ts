import type { Operations } from '../operation.ts';
import { cardOperations } from './operations/cards.ts';
import { conversationOperations } from './operations/conversation.ts';
import { customerOperations } from './operations/customer.ts';
import { historyOperations } from './operations/history.ts';
import { transferOperations } from './operations/transfers.ts';

export const chatbotOperations: Operations = {
  ...conversationOperations,
  ...cardOperations,
  ...transferOperations,
  ...customerOperations,
  ...historyOperations,
};
