import { plain } from '../plain.ts';
import { accountBlocks } from './accounts.ts';
import type { Block, Script } from './Block.ts';
import { cardBlocks } from './cards.ts';
import { menuBlocks } from './menu.ts';
import { paymentBlocks } from './payments.ts';
import { personBlocks } from './person.ts';
import { tipBlocks } from './tips.ts';
import { transferBlocks } from './transfers.ts';

/** The whole conversation. Words lead to the first block that knows them. */
export const script: Script = {
  ...menuBlocks,
  ...transferBlocks,
  ...personBlocks,
  ...tipBlocks,
  ...cardBlocks,
  ...paymentBlocks,
  ...accountBlocks,
};

export const findBlock = (id: string): Block | undefined => (Object.hasOwn(script, id) ? script[id] : undefined);

export const findBlockByWords = (words: string): string => {
  const text = plain(words);
  return Object.keys(script).find((id) => script[id]?.typed?.test(text)) ?? 'unsure';
};
