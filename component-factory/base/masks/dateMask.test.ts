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
  ['3x1', '31'],
  ['32', '3'],
  ['3113', '31/1'],
  ['3104', '31/0'],
  ['29022023', '29/02/202'],
  ['29022024', '29/02/2024'],
  ['311220245', '31/12/2024'],
])('typing %s gives %s', (keys, shown) => expect(type(keys)).toBe(shown));

test('a date is read from its text and from a date, and given back as one', () => {
  expect(mask.read('01/02/2024')).toBe(mask.read(new Date(2024, 1, 1)));
  expect(mask.typed(mask.read('01/02/2024'))).toEqual(new Date(2024, 1, 1));
  expect(mask.typed(mask.read('01/02'))).toBeUndefined();
});

test('deleting goes over the separators', () => {
  const { content, caret } = applyEdit(mask, '3112', { text: '31/1', caret: 4, selection: { start: 5, end: 5 } });
  expect([mask.display(content), caret]).toEqual(['31/1', 4]);
  expect(mask.display(applyEdit(mask, content, { text: '31/' }).content)).toBe('31');
});
