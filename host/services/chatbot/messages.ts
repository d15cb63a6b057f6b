import type { MessageComponent, ReceivedMessage, UIComponentTypeEnum } from './contracts.ts';

const SPOKEN = new Set<UIComponentTypeEnum>(['Text', 'QuickReply', 'ConfirmationMessage']);

const toMessage = (component: MessageComponent, time: number) => ({
  messageId: crypto.randomUUID(),
  createdOn: new Date(time).toISOString(),
  component,
});

/** What the assistant says at one time, one message after another. */
export const botMessages = (components: MessageComponent[], time = Date.now()): ReceivedMessage[] =>
  components.map((component, order) => ({
    ...toMessage(component, time + order),
    order,
    hasTTS: SPOKEN.has(component.uiComponentType),
  }));

export const customerMessage = (text: string, time = Date.now()) => ({
  ...toMessage({ uiComponentType: 'Text', text: { text, textHtml: text } }, time),
  order: 0,
  isUserMessage: true,
});

/** What can be heard of a message. */
export const spokenText = ({ component }: ReceivedMessage): string => {
  if ('quickReply' in component) return component.quickReply?.text ?? '';
  if ('confirmationMessage' in component) return component.confirmationMessage?.text ?? '';
  return 'text' in component ? (component.text?.text ?? '') : '';
};
