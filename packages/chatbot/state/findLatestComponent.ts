import type { UIComponentTypeEnum } from '#enums/UIComponentTypeEnum.ts';
import type { ComponentOf, ConversationMessage, MessageComponent } from '#messages/index.ts';

/** What the latest message of these types brought, hidden or not. */
export const findLatestComponent = <Type extends UIComponentTypeEnum>(
  messages: readonly ConversationMessage[],
  ...types: Type[]
): ComponentOf<Type> | undefined => {
  const isWanted = (component: MessageComponent): component is ComponentOf<Type> =>
    types.some((type) => type === component.uiComponentType);
  return messages.map(({ component }) => component).findLast(isWanted);
};
