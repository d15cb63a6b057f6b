/*
 * Checks what the text block and its amount variants finally show, by rendering them in a brand's
 * theme and comparing the text or the accessibility label. The table tests go through `read`,
 * which flattens the rendered tree into one string. The tests of a hidden amount use fake timers
 * instead, since the label arrives only after a delay.
 */
import { act, render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { inAurelle, inSolenne } from '#testing/inTheme.tsx';
import { calcStrokeWidth, type CurrencyProps, TextBlock, type TextBlockContent } from './index.ts';

/**
 * Non-breaking spaces come back as underscores, so that an expected string shows where one stands
 * and can't be confused with a plain space.
 */
const read = async (element: ReactElement, wrapper = inAurelle) => {
  const { root } = await render(element, { wrapper });
  const text = (node: typeof root | string): string => (typeof node === 'string' ? node : (node?.children.map(text).join('') ?? ''));
  return text(root).replaceAll('\u00A0', '_');
};

// Without `signed` a negative value loses its minus, and zero gets no sign even with it. Hiding
// the decimals cuts them off: 12.75 gives 12, not 13. The suffix with "<" must come out literally,
// although it passes through markup.
test.each<[Partial<TextBlockContent>, string]>([
  [{ floatValue: 1250.5, suffix: '€', signed: true }, '+1.250,50_€'],
  [{ floatValue: -12.75, suffix: '€' }, '12,75_€'],
  [{ floatValue: 12.75, suffix: '€', hideDecimal: true }, '12_€'],
  [{ floatValue: 0, suffix: '€', additionalSuffix: '/month', removeSuffixSpacing: true, signed: true }, '0,00€/month'],
  [{ floatValue: 3, suffix: 'a < b' }, '3,00_a < b'],
])('the value %j', async (content, text) => {
  expect(await read(<TextBlock content={{ type: 'values', size: 'large', floatValue: 0, ...content } as TextBlockContent} />)).toBe(text);
});

test.each<[string, Partial<CurrencyProps>, string]>([
  ['without a currency', { floatValue: -12.5, signed: true }, '-12,50'],
  ['with a course', { floatValue: 12.75, hideCents: true, currency: '€', timeCourse: '/month' }, '12_€/month'],
  ['of three decimals', { floatValue: 1.5, decimalScale: 3 }, '1,500'],
  ['that isn’t known', { floatValue: Number.NaN, signed: true, currency: '€' }, '—_€'],
])('an amount %s', async (_, props, text) => {
  expect(await read(<TextBlock.Currency size="small" {...props} />)).toBe(text);
});

test('a percentage has no sign', async () => {
  expect(await read(<TextBlock.Percentage floatValue={-3} size="small" />)).toBe('3,00_%');
});

test('sizes and weights that a brand lacks don’t make a balance vanish', async () => {
  expect(await read(<TextBlock.Currency floatValue={5} size="giant" />, inSolenne)).toBe('5,00');
  expect(await read(<TextBlock content={{ type: 'values', size: 'xxxSmall', floatValue: 5 }} />, inSolenne)).toBe('5,00_');
});

// With a drawing 313 units wide in a container of 156.5 pixels, 2 pixels need 2 * 313 / 156.5 = 4
// units. A width of zero or none yet gives 0 instead of a division by zero.
test('a stroke keeps its thickness, however wide the figure', () => {
  const stroke = { strokeWidth: 2, strikeThroughWidth: 313 };
  expect([undefined, 0, 156.5].map((containerWidth) => calcStrokeWidth({ ...stroke, containerWidth }))).toEqual([0, 0, 4]);
});

describe('a hidden amount', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const amount = (hidden: boolean) => <TextBlock.Currency floatValue={5} size="small" hidden={hidden} privacyLabel="Hidden" />;
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

  test('can’t be read from the moment on that it is hidden, and its label takes its place', async () => {
    const { queryByLabelText, queryByText, rerender } = await render(amount(false), { wrapper: inAurelle });
    expect(queryByLabelText('5,00')).toBeOnTheScreen();
    await rerender(amount(true));
    // No time has been advanced here: the figure must leave the accessibility tree with the very
    // render that hides it.
    expect(queryByLabelText('5,00')).toBeNull();
    await wait(3000);
    expect(queryByText('Hidden')).toBeOnTheScreen();
  });

  test('that is shown again at once never shows its label', async () => {
    const { queryByText, queryByLabelText, rerender } = await render(amount(false), { wrapper: inAurelle });
    await rerender(amount(true));
    // 50 ms is well short of the 3000 that the test above waits for the label, so the change is
    // turned back midway.
    await wait(50);
    await rerender(amount(false));
    await wait(3000);
    expect(queryByText('Hidden')).toBeNull();
    expect(queryByLabelText('5,00')).toBeOnTheScreen();
  });
});
