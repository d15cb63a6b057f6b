import { range } from 'es-toolkit';
import type { Words } from '../words.ts';
import type { HistoryConversation } from './contracts.ts';
import { botMessages, customerMessage } from './messages.ts';
import { findBlock } from './script/index.ts';
import type { Visit } from './visit.ts';

type Exchange = readonly [question: Words, block: string];

/** What the customer comes back to, a topic a visit, the latest first. */
const TOPICS: readonly (readonly Exchange[])[] = [
  [
    [{ pt: 'Qual é o meu saldo?', en: 'What’s my balance?' }, 'balances'],
    [{ pt: 'E os débitos diretos?', en: 'And the direct debits?' }, 'activeDebits'],
  ],
  [
    [{ pt: 'Recebi uma mensagem estranha', en: 'I got a strange message' }, 'safety'],
    [{ pt: 'Obrigada!', en: 'Thank you!' }, 'thanks'],
  ],
  [
    [{ pt: 'Tem sugestões para mim?', en: 'Any tips for me?' }, 'tips'],
    [{ pt: 'Como posso poupar?', en: 'How can I save?' }, 'savingSteps'],
  ],
  [[{ pt: 'O que tenho no banco?', en: 'What do I have with the bank?' }, 'assets']],
  [
    [{ pt: 'Onde está o código de segurança do cartão?', en: 'Where is the card’s security code?' }, 'cardPicture'],
    [{ pt: 'Preciso de um documento', en: 'I need a document' }, 'documents'],
  ],
  [
    [{ pt: 'Mostra os movimentos', en: 'Show the movements' }, 'movements'],
    [{ pt: 'asdf', en: 'asdf' }, 'unsure'],
  ],
];

const DAY = 86_400_000;
const MINUTE = 60_000;
/** Days between two conversations. */
const PAUSE = 3;
const VISITS = range(1, 61);

const talk = (visit: Visit, exchanges: readonly Exchange[], start: number) =>
  exchanges.flatMap(([question, block], index) => {
    const time = start + index * 2 * MINUTE;
    const answer = findBlock(block)?.messages(visit) ?? [];
    return [customerMessage(visit.say(question.pt, question.en), time), ...botMessages(answer, time + MINUTE)];
  });

/** What the customer and the assistant talked about in the last half year. */
export const conversationsBefore = (visit: Visit): HistoryConversation[] =>
  VISITS.map((count) => {
    const start = Date.now() - count * PAUSE * DAY - (count % 7) * 47 * MINUTE;
    const messages = talk(visit, TOPICS[(count - 1) % TOPICS.length] ?? [], start);
    return { conversationStartDate: new Date(start).toISOString(), deviceId: count % 5 ? 'Telemóvel' : 'Tablet', messages };
  });
