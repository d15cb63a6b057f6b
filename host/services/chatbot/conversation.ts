import type { ConversationResponse, MessageComponent, ReceivedMessage, UIComponentTypeEnum } from './contracts.ts';
import type { Customer } from './Customer.ts';
import { botMessages, customerMessage } from './messages.ts';
import type { Turn } from './script/Block.ts';
import { findBlock } from './script/index.ts';
import { menu } from './script/menu.ts';
import type { Visit } from './visit.ts';

/** These wait for the customer, so nothing else is offered beside them. */
const ASKING = new Set<UIComponentTypeEnum>([
  ...(['QuickReply', 'ConfirmationMessage', 'Unsure', 'Security', 'Authentication'] as const),
  ...(['Shortcuts', 'ButtonStructure', 'Accounts', 'CardManagement', 'CardsCarousel', 'BranchInfo', 'ReportTransaction'] as const),
  ...(['MoneyTransfer', 'SetupMoneyTransfer', 'BeneficiariesMoneyTransfer', 'NativeRedirect'] as const),
]);
const isAsking = (component: MessageComponent) =>
  component.uiComponentType === 'DirectDebit'
    ? component.directDebit?.directDebitUseCase?.startsWith('Toggle')
    : ASKING.has(component.uiComponentType);

/** Notes what the customer says; answers the id that it gets. */
export const hear = ({ conversation }: Customer, text: string): string => {
  const message = customerMessage(text);
  conversation.messages.push(message);
  return message.messageId;
};

/** An answer with these messages; what is open is always told, as the module forgets what an answer leaves out. */
export const tell = ({ customer, say }: Visit, messages: ReceivedMessage[]): ConversationResponse => {
  const { context, conversation, conversationId, operation, callBack } = customer;
  conversation.messages.push(...messages);
  return {
    messages,
    conversationId,
    operationId: operation?.id ?? callBack?.operationId,
    ...(context && {
      conversationalContext: context.type,
      contextualConfiguration: {
        requiresExitConfirmation: context.requiresExitConfirmation,
        keyboardSettings: { layout: context.keyboard, open: context.keyboard !== 'Disable' && !context.hasList },
        stt: context.keyboard === 'Text' ? 'Enable' : 'Disable',
        exitMessage: say(context.exit.pt, context.exit.en),
      },
    }),
  };
};

/** Says a turn; where it asks nothing, the menu shows the way on. */
export const reply = (visit: Visit, { messages, context, toConfirm, isAside }: Turn): ConversationResponse => {
  const { customer } = visit;
  if (!isAside) {
    customer.context = context;
    customer.operation = toConfirm ? { id: crypto.randomUUID(), doneBlock: toConfirm } : undefined;
  }
  const isOver = !customer.context && !messages.some(isAsking);
  return tell(visit, botMessages(isOver ? [...messages, menu(visit)] : messages));
};

/** The same answer, as the operations on cards and transfers give it. */
export const withComponents = ({ messages, ...answer }: ConversationResponse) => ({
  ...answer,
  component: messages.map(({ component }) => component),
});

/** Goes on at a block of the script. */
export const goTo = (visit: Visit, id: string): ConversationResponse => {
  const block = findBlock(id);
  if (!block) throw new Error(`The script has no block "${id}"`);
  return reply(visit, { ...block, messages: block.messages(visit) });
};
