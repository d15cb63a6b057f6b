import { parseMarkup } from './parseMarkup.ts';
import { escapeMarkup, tagCreator } from './tagCreator.ts';

const NAMES = new Set(['b', 'i', 'value', 'br']);
const b = (...children: object[] | string[]) => ({ name: 'b', children });
const br = { name: 'br', children: [] };

test.each<[string, unknown[]]>([
  ['plain, with a < b and 3 > 2', ['plain, with a < b and 3 > 2']],
  ['one <B class="x">two</b> three', ['one ', b('two'), ' three']],
  ['<b>out<i>in</i></b>side', [b('out', { name: 'i', children: ['in'] } as never), 'side']],
  ['Average <Value/>EUR/month', ['Average ', { name: 'value', children: ['EUR/month'] }]],
  ['first<br/>second<br>third</br>', ['first', br, 'second', br, 'third', br]],
  ['<a href="https://x.pt">kept</a><!-- dropped -->', ['kept']],
  ['<b>never closed', [b('never closed')]],
  ['<b>closed <i>across</b> each other</i>', [b('closed ', { name: 'i', children: ['across'] } as never), ' each other']],
  ['S&atilde;o &#80;aulo &amp; &#x50;orto &euro; &unknown; &constructor;', ['São Paulo & Porto € &unknown; &constructor;']],
])('%s', (markup, nodes) => {
  expect(parseMarkup(markup, NAMES)).toEqual(nodes);
});

test('an escaped value is read as it was', () => {
  const value = '<b> & &lt; "Zé"</b>';
  expect(parseMarkup(tagCreator('b', escapeMarkup(value)), NAMES)).toEqual([b(value)]);
});
