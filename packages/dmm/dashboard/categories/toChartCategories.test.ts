import { toChartCategories } from './toChartCategories.ts';

const colors = ['color_02.100', 'color_15.90', 'color_08.100', 'color_02.70', 'color_04.80', 'color_01.90'] as const;
const others = { icon: 'dots', label: (count: number) => `+ ${count}` };
const chart = (amounts: readonly number[], nameOf: (id: string) => string | undefined = () => undefined) =>
  toChartCategories(
    amounts.map((spentAmount, index) => ({ id: `${index}`, name: `${index}`, spentAmount })),
    { colors, others, iconOf: (id) => `icon ${id}`, nameOf },
  );

test.each([
  ['a few by their shares', [20, 50, 30], [50, 30, 20], ['1', '2', '0']],
  ['a tiny one wide enough for its icon', [98, 2], [98, 7], ['0', '1']],
  ['one whose amount nobody knows', [Number.NaN, 60, 40], [60, 40, 7], ['1', '2', '0']],
  ['amounts that nobody knows', [Number.NaN, Number.NaN], [7, 7], ['0', '1']],
  ['one too many', [30, 20, 20, 10, 10, 10], [30, 20, 20, 10, 10, 10], ['0', '1', '2', '3', '4', '+ 1']],
  ['many tiny ones', [94, 2, 1, 1, 1, 0.5, 0.5], [94, 7, 7, 7, 7, 7], ['0', '1', '2', '3', '4', '+ 2']],
])('slices for %s', (_, amounts, values, labels) => {
  const { gathered } = chart(amounts);
  expect(gathered.map(({ value }) => value)).toEqual(values);
  expect(gathered.map(({ label }) => label)).toEqual(labels);
});

test('a category that was renamed has its new name also in past months', () => {
  const { all } = chart([60, 40], (id) => (id === '1' ? 'Ondas' : undefined));
  expect(all.map(({ label }) => label)).toEqual(['0', 'Ondas']);
});

test('what one slice gathers adds up, and has cards of its own', () => {
  const { gathered, all } = chart([60, 50, 40, 30, 20, 10, 5, 4]);
  expect(gathered.at(-1)).toMatchObject({ spentAmount: 19, color: colors[5], icon: 'dots' });
  expect(all.map(({ color }) => color)).toEqual([...colors, colors[5], colors[5]]);
});
