import type { Words } from '../dmm/words.ts';
import type { HistoryConversation } from './contracts.ts';
import { botMessages, customerMessage } from './messages.ts';
import { findBlock } from './script/index.ts';
import type { Visit } from './visit.ts';

type Exchange = readonly [question: Words, block: string];

const PAST: readonly { daysAgo: number; deviceId: string; exchanges: readonly Exchange[] }[] = [
  {
    daysAgo: 43,
    deviceId: 'Tablet',
    exchanges: [[{ pt: 'Onde está o código de segurança do cartão?', en: 'Where is the card’s security code?' }, 'cardPicture']],
  },
  {
    daysAgo: 12,
    deviceId: 'Telemóvel',
    exchanges: [
      [{ pt: 'Recebi uma mensagem estranha', en: 'I got a strange message' }, 'safety'],
      [{ pt: 'Obrigada!', en: 'Thank you!' }, 'thanks'],
    ],
  },
  {
    daysAgo: 3,
    deviceId: 'Telemóvel',
    exchanges: [
      [{ pt: 'Qual é o meu saldo?', en: 'What’s my balance?' }, 'balances'],
      [{ pt: 'E os débitos diretos?', en: 'And the direct debits?' }, 'activeDebits'],
    ],
  },
];

const DAY = 86_400_000;
const MINUTE = 60_000;

/** What the customer and the assistant talked about before. */
export const conversationsBefore = (visit: Visit): HistoryConversation[] =>
  PAST.map(({ daysAgo, deviceId, exchanges }) => {
    const start = Date.now() - daysAgo * DAY;
    const messages = exchanges.flatMap(([question, block], index) => {
      const time = start + index * 2 * MINUTE;
      const answer = findBlock(block)?.messages(visit) ?? [];
      return [customerMessage(visit.say(question.pt, question.en), time), ...botMessages(answer, time + MINUTE)];
    });
    return { conversationStartDate: new Date(start).toISOString(), deviceId, messages };
  });
