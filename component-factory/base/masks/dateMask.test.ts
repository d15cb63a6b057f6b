import { applyEdit } from './applyEdit.ts';
import { createMask } from './createMask.ts';
import { INPUT_MASKS } from './INPUT_MASKS.ts';

const mask = createMask(INPUT_MASKS.DATE_CUSTOM({ pattern: 'DD/MM/YYYY' }));
const type = (keys: string, start = '') => {
  let content = mask.read(start);
  for (const key of keys) content = applyEdit(mask, content, { text: mask.display(content) + key }).content;
  return mask.display(content);
};

test.each([
  ['31122024', '31/12/2024'],
  ['31/12/2024', '31/12/2024'],
  ['1/10/2024', '01/10/2024'],
  ['1/1/2024', '01/01/2024'],
  ['0/', '0'],
  ['/', ''],
  ['3x1', '31'],
  ['32', '3'],
  ['3113', '31/1'],
  ['3104', '31/0'],
  ['29022023', '29/02/202'],
  ['29022024', '29/02/2024'],
  ['311220245', '31/12/2024'],
])('typing %s gives %s', (keys, shown) => expect(type(keys)).toBe(shown));

test.each([
  ['1/10/2024', '01/10/2024'],
  ['2024-12-31', '31/12/2024'],
  ['2024-12-31T00:00:00.000Z', '31/12/2024'],
  ['2024-13-31', ''],
  ['31.12.2024', '31/12/2024'],
])('%s, given or pasted, is %s', (text, shown) => {
  expect(mask.display(mask.read(text))).toBe(shown);
  expect(mask.display(applyEdit(mask, '', { text }).content)).toBe(shown);
});

test('a date is read from its text and from a date, and given back as one', () => {
  expect(mask.read('01/02/2024')).toBe(mask.read(new Date(2024, 1, 1)));
  expect(mask.typed(mask.read('01/02/2024'))).toEqual(new Date(2024, 1, 1));
  expect(['01/02', '31/02/2024'].map((text) => mask.typed(mask.read(text)))).toEqual([undefined, undefined]);
});

test('deleting goes over the separators', () => {
  const { content, caret } = applyEdit(mask, '3112', { text: '31/1', caret: 4, selection: { start: 5, end: 5 } });
  expect([mask.display(content), caret]).toEqual(['31/1', 4]);
  expect(mask.display(applyEdit(mask, content, { text: '31/' }).content)).toBe('31');
});

test('a part in the middle can be written anew', () => {
  let content = '31122024';
  const edit = (text: string, caret: number, start: number, end = start) => {
    content = applyEdit(mask, content, { text, caret, selection: { start, end } }).content;
    return mask.display(content);
  };
  edit('/12/2024', 0, 0, 2);
  edit('312/20/24', 1, 0);
  expect(edit('391/22/024', 2, 1)).toBe('31/22/024');
  expect(edit('301/22/024', 2, 1)).toBe('30/12/2024');
});
