import type { AvailableLanguages } from '#texts/AvailableLanguages.ts';
import { applyEdit, type Selection } from './applyEdit.ts';
import { createMask } from './createMask.ts';
import { INPUT_MASKS } from './INPUT_MASKS.ts';
import { resolveMask } from './resolveMask.ts';
import type { MaskDefinition } from './types.ts';

const presets = {
  spaces: INPUT_MASKS.CURRENCY({ min: 0, max: 9_999_999 }),
  dots: INPUT_MASKS.CURRENCY_BASE({ thousandsSeparator: '.', decimalScale: 2, min: 0, max: 9_999_999 }),
  whole: INPUT_MASKS.CURRENCY_CUSTOM({ decimalScale: 0, min: 0, max: 9_999_999 }),
} satisfies Record<string, MaskDefinition>;
type Preset = keyof typeof presets;

/** A field that is edited as a phone does it: the raw text and the caret are told, the mask answers. */
function openField(preset: Preset, value: string | number = '', language?: AvailableLanguages) {
  const mask = createMask(presets[preset], language);
  let content = mask.read(value);
  let selection: Selection = { start: mask.display(content).length, end: mask.display(content).length };

  const replace = (start: number, end: number, typed: string, isForwards = false) => {
    const shown = mask.display(content);
    const edit = applyEdit(mask, content, {
      text: shown.slice(0, start) + typed + shown.slice(end),
      caret: start + typed.length,
      selection,
      isForwards,
    });
    content = edit.content;
    selection = { start: edit.caret, end: edit.caret };
  };
  const field = {
    /** Selects by the marks in a text such as "1|234" or "1[23]4". */
    select(marked: string) {
      const start = marked.search(/[|[]/);
      selection = { start, end: marked.includes(']') ? marked.indexOf(']') - 1 : start };
      return field;
    },
    type(text: string) {
      for (const key of text) replace(selection.start, selection.end, key);
      return field;
    },
    paste(text: string) {
      replace(selection.start, selection.end, text);
      return field;
    },
    backspace(times = 1) {
      for (let i = 0; i < times; i++)
        replace(selection.start === selection.end ? Math.max(selection.start - 1, 0) : selection.start, selection.end, '');
      return field;
    },
    deleteForwards(times = 1) {
      for (let i = 0; i < times; i++) replace(selection.start, selection.start + 1, '', true);
      return field;
    },
    get shown() {
      const text = mask.display(content);
      return `${text.slice(0, selection.start)}|${text.slice(selection.start)}`;
    },
    get number() {
      return mask.typed(content);
    },
  };
  return field;
}

describe('amounts that the app hands over', () => {
  test.each([
    [12.5, '12,5', '12,5', '13'],
    ['12.5', '12,5', '12,5', '13'],
    ['12,5', '12,5', '12,5', '13'],
    [1234.56, '1 234,56', '1.234,56', '1 235'],
    ['1234.56', '1 234,56', '1.234,56', '1 235'],
    ['1.234,56', '1 234,56', '1.234,56', '1 235'],
    ['1 234,56', '1 234,56', '1.234,56', '1 235'],
    ['1.234', '1 234', '1.234', '1 234'],
    [1.234, '1,23', '1,23', '1'],
    ['0.125', '0,13', '0,13', '0'],
    ['1234.567', '1 234,57', '1.234,57', '1 235'],
    ['1.234.567', '1 234 567', '1.234.567', '1 234 567'],
    [123.456789, '123,46', '123,46', '123'],
    [-12.5, '-12,5', '-12,5', '-13'],
    [0, '0', '0', '0'],
    ['', '', '', ''],
    [undefined, '', '', ''],
    [Number.NaN, '', '', ''],
  ])('%p', (value, spaces, dots, whole) => {
    expect(resolveMask(value, presets.spaces).displayValue).toBe(spaces);
    expect(resolveMask(value, presets.dots).displayValue).toBe(dots);
    expect(resolveMask(value, presets.whole).displayValue).toBe(whole);
  });

  test.each(Object.keys(presets) as Preset[])('%s: what it shows and what it reports read back as the same amount', (preset) => {
    for (const value of [0, 0.05, 0.5, 7, 12.5, 99.99, 100, 999.1, 1000, 1234, 1234.5, 12_345.67, 123_456, 9_999_999]) {
      const { displayValue, unmaskedValue, typedValue } = resolveMask(value, presets[preset]);
      expect(resolveMask(displayValue, presets[preset]).typedValue).toBe(typedValue);
      expect(Number(unmaskedValue)).toBe(typedValue);
    }
  });
});

describe('amounts that a customer writes', () => {
  const enter = (way: 'type' | 'paste', text: string) =>
    (Object.keys(presets) as Preset[]).map((preset) => openField(preset)[way](text).number);

  test.each([
    ['1234567', 1_234_567, 1_234_567],
    ['12,5', 12.5, 12],
    ['12.50', 12.5, 12],
    ['1234.56', 1234.56, 1234],
    ['1 234,56', 1234.56, 1234],
    ['0,05', 0.05, 0],
    ['007', 7, 7],
    ['2.800', 2800, 2800],
    ['15.000', 15_000, 15_000],
    ['1.850,00', 1850, 1850],
    ['1.234.567', 1_234_567, 1_234_567],
    ['1.234.567,89', 1_234_567.89, 1_234_567],
    ['0.500', 0.5, 0],
    ['12,50', 12.5, 12],
    ['abc', undefined, undefined],
  ])('%s, typed or pasted', (text, number, whole) => {
    expect(enter('type', text)).toEqual([number, number, whole]);
    expect(enter('paste', text)).toEqual([number, number, whole]);
  });

  test.each([
    ['1,234.56', 1234.56, 1234],
    ['Total: 1 234,56 EUR.', 1234.56, 1234],
    ['IVA 23% 1.234,56', undefined, undefined],
    ['31-12-2024', undefined, undefined],
    ['-12,50', undefined, undefined],
  ])('%s, pasted', (text, number, whole) => expect(enter('paste', text)).toEqual([number, number, whole]));

  test.each([
    ['1,000', undefined, 1000],
    ['1.234,56 €', 1234.56, 1234.56],
    ['€,50', 0.5, 0.5],
    ['1\u00A0234,50', 1234.5, 1234.5],
    ['1,234,567', 1_234_567, 1_234_567],
  ])('%s, pasted in Portuguese and in English', (text, portuguese, english) => {
    const paste = (language: AvailableLanguages) => openField('dots', '', language).paste(text).number;
    expect([paste('pt'), paste('en')]).toEqual([portuguese, english]);
  });

  test.each<[string, string, (field: ReturnType<typeof openField>) => unknown]>([
    ['a third decimal is refused', '12,34|', (field) => field.type('12,345')],
    ['of a comma, too', '12,50|', (field) => field.type('12,500')],
    ['also after a point with more than three digits before it', '1.234,56|', (field) => field.type('1234.567')],
    ['a third decimal after a point makes thousands', '12.500|', (field) => field.type('12.500')],
    ['which go with it', '12,50|', (field) => field.type('12.500').backspace()],
    ['and come again', '12.504|', (field) => field.type('12.500').backspace().type('4')],
    ['thousands that the app wrote lose their last digit', '1.250|', (field) => field.paste('12.500').backspace()],
    ['those that go on, too', '12.500|', (field) => field.type('12.5001').backspace()],
    ['too large as thousands, it ends as without points', '1.500.000|', (field) => field.type('15.000.000')],
    [
      'a digit before the point changes nothing about it',
      '132.500|',
      (field) => field.type('2.50').select('|2,50').type('13').select('132,50|').type('0'),
    ],
    ['only at its end', '48,6|0', (field) => field.type('48.60').select('48,6|0').type('7')],
    ['a mark alone follows a zero', '0,5|', (field) => field.type(',5')],
    ['a second decimal mark is refused', '1,23|', (field) => field.type('1,2,3')],
    ['more than the maximum is refused', '9.999.999|', (field) => field.type('99999999')],
    ['a larger pasted amount is refused', '12|', (field) => field.type('12').paste('99999999')],
    ['a digit in the middle', '12.9|34', (field) => field.type('1234').select('1.2|34').type('9')],
    ['the first digit of equal ones', '12|.111', (field) => field.type('1111').select('1|.111').type('2')],
    ['a digit before a group', '1.239|.456', (field) => field.type('123456').select('123|.456').type('9')],
    ['deleted in the middle', '1.3|34', (field) => field.type('1234').select('1.2|34').backspace().select('1|34').type('3')],
    ['deleted to the end', '|', (field) => field.type('1234,56').backspace(7)],
    ['a selection replaced by a digit', '15|', (field) => field.type('1234').select('1.[234]').type('5')],
    ['everything replaced by a pasted amount', '1,5|', (field) => field.type('1234').select('[1.234]').paste('1.5')],
    ['a part with the mark deleted', '1|4', (field) => field.type('12,34').select('1[2,3]4').backspace()],
    ['a separator is stepped over', '1|.234', (field) => field.type('1234').select('1.|234').backspace()],
    ['forwards the digit behind it goes', '1|34', (field) => field.type('1234').select('1|.234').deleteForwards()],
    ['the mark is stepped over while decimals follow', '1|,34', (field) => field.type('12,34').select('12,|34').backspace(2)],
    ['forwards too', '12,|4', (field) => field.type('12,34').select('12|,34').deleteForwards(2)],
    ['a mark that would leave too many decimals is refused', '1|2.345', (field) => field.type('12345').select('1|2.345').type(',')],
    ['a mark typed before two digits', '12,|34', (field) => field.type('1234').select('1.2|34').type(',')],
  ])('%s', (_what, shown, edit) => {
    const field = openField('dots');
    edit(field);
    expect(field.shown).toBe(shown);
  });

  test('without decimals there are none to come back', () => {
    const field = openField('whole').type('12.500').backspace();
    expect([field.shown, field.type('0').backspace(5).type('3.5').shown]).toEqual(['1 250|', '3|']);
    expect(openField('whole').type('1234').select('1 2|34').type('.').shown).toBe('1 2|34');
  });

  test('an amount above the maximum can be made smaller, and ends within it', () => {
    expect(openField('spaces', 123_456_789).backspace().number).toBe(12_345_678);
    const mask = createMask(presets.spaces);
    expect(mask.display(mask.settle('12345678'))).toBe('9 999 999');
  });

  test('without caret and selection the texts tell the edit', () => {
    const mask = createMask(presets.dots);
    const edit = (content: string, text: string) => mask.typed(applyEdit(mask, content, { text }).content);
    expect(edit('1234', '1.2345')).toBe(12_345);
    expect(edit('1234', '1.23')).toBe(123);
    expect(edit('1234', '1.5')).toBe(1.5);
    expect(edit('12,5', '1.234,56')).toBe(1234.56);
  });

  test.each([
    [{}, '12,', '12'],
    [{}, '12,00', '12'],
    [{}, '12,50', '12,50'],
    [{ padFractionalZeros: true }, '12,5', '12,50'],
    [{ padFractionalZeros: true }, '12', '12,00'],
    [{ normalizeZeros: false }, '12,00', '12,00'],
    [{ normalizeZeros: false }, '12,', '12'],
    [{ min: 10 }, '5', '10'],
    [{ min: 10 }, '', ''],
  ])('leaving a field with %j turns "%s" into "%s"', (options, typed, shown) => {
    const mask = createMask(INPUT_MASKS.CURRENCY(options));
    const { content } = applyEdit(mask, '', { text: typed });
    expect(mask.display(mask.settle(content))).toBe(shown);
  });
});
