import type { Words } from '../../words.ts';
import type { KeyboardEnum, MessageComponent } from '../contracts.ts';
import type { Customer } from '../Customer.ts';
import type { Visit } from '../visit.ts';

/** Something that the customer is in the middle of. */
export interface Context {
  type: string;
  keyboard: KeyboardEnum;
  /** What the customer chooses from would be under an open keyboard. */
  hasList?: boolean;
  /** What the customer says by leaving it. */
  exit: Words;
  requiresExitConfirmation: boolean;
  /** Takes what the customer writes, and names the block to go on with. */
  take?: (text: string, customer: Customer) => string;
}

/** What the assistant says at once. */
export interface Turn {
  messages: MessageComponent[];
  /** What is open from here on. */
  context?: Context;
  /** The block that tells that it is done, once a code has confirmed it. */
  toConfirm?: string;
  /** Said in passing: what was open stays open. */
  isAside?: boolean;
}

/** One place in the conversation. */
export interface Block extends Omit<Turn, 'messages'> {
  /** Words that lead here from anywhere, in small letters without accents. */
  typed?: Pick<RegExp, 'test'>;
  messages: (visit: Visit) => MessageComponent[];
}

/** Blocks by id. */
export type Script = Readonly<Record<string, Block>>;
