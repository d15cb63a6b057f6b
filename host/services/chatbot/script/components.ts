import type { BotButton, ComponentOf } from '../contracts.ts';

export const withTags = (textHtml: string) => ({ text: textHtml.replaceAll('<br/>', '\n').replaceAll(/<[^>]+>/g, ''), textHtml });

export const numbered = (buttons: BotButton[]): BotButton[] => buttons.map((button, index) => ({ ...button, index }));

/** Leads to a block. */
export const button = (text: string, block: string): BotButton => ({ text, type: 'Block', payload: block });

export const text = (html: string): ComponentOf<'Text'> => ({ uiComponentType: 'Text', text: withTags(html) });

/** A question with its answers. */
export const question = (html: string, ...buttons: BotButton[]): ComponentOf<'QuickReply'> => ({
  uiComponentType: 'QuickReply',
  quickReply: { ...withTags(html), buttons: numbered(buttons), hideOnClick: true },
});

/** Next steps above the input. */
export const options = (...buttons: BotButton[]): ComponentOf<'ButtonStructure'> => ({
  uiComponentType: 'ButtonStructure',
  buttonsStructureCustom: { buttonsStructures: numbered(buttons), hideOnClick: true },
});
