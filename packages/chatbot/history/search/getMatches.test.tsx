import type { HistoryListEntry } from '../entries.ts';
import { getMatches } from './getMatches.ts';
import { toPieces } from './toPieces.ts';

const section = { title: '', subtitle: '' };
const say = (textHtml: string, messageId = textHtml): HistoryListEntry => ({
  messageId,
  section,
  component: { uiComponentType: 'Text', text: { textHtml } },
});

/** What is found stands in brackets. */
const mark = (textHtml: string, query: string) =>
  toPieces({ textHtml }, getMatches([say(textHtml)], query))
    .map(({ html, match }) => (match ? `[${html}]` : html))
    .join('');

test.each([
  ['as', 'Duas casas, as minhas', '[Duas] [casas], [as] [minhas]'],
  ['ola', '  OLÁ! Ola\u0301, olá', '  [OLÁ]! [Olá], [olá]'],
  ['bom dia', '<b>Bom</b> dia<br>a todos', '[<b>Bom</b> dia]\na todos'],
  ['bom dia', 'Bom<br/>dia', '[Bom\ndia]'],
  ['dia', 'Bom <b>dia, <i>Ana</i></b>', 'Bom [<b>dia</b>]<b>, </b><b><i>Ana</i></b>'],
  ['b', 'O <b>que</b> <br>é', 'O <b>que</b> \né'],
  ['c.', 'abc. (abcd)', '[abc.] (abcd)'],
  ['a(', 'Taxa (a(b))', 'Taxa ([a(b]))'],
  ['d&c', 'D&amp;C &lt;b&gt;', '[D&amp;C] &lt;b>'],
])('%s is found in what is seen of %j', (query, text, marked) => expect(mark(text, query)).toBe(marked));

test('the newest message comes first, and each from its start; what no bubble says isn’t found', () => {
  const movements: HistoryListEntry = {
    messageId: 'unseen',
    section,
    component: { uiComponentType: 'Transactions', text: { text: 'saldo' } },
  };
  const matches = getMatches(
    [{ messageId: 'day', section, isSection: true }, say('saldo', 'old'), movements, say('Saldo e saldo', 'new')],
    'saldo',
  );
  expect(matches.map(({ messageId, firstLetterOfWordIndex }) => [messageId, firstLetterOfWordIndex])).toEqual([
    ['new', 0],
    ['new', 8],
    ['old', 0],
  ]);
});
