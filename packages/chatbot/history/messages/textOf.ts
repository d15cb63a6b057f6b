import type { MessageComponent, TextRecord } from '#messages/index.ts';

/** What is said in a bubble of the history; other messages say nothing there. */
export const textOf = (component: MessageComponent): TextRecord | undefined => {
  switch (component.uiComponentType) {
    case 'Text':
      return component.text;
    case 'QuickReply':
      return component.quickReply;
    default:
      return undefined;
  }
};
