import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { render, screen } from '@testing-library/react-native';
import { LineAreaHistoryChart } from './index.ts';

const points = [{ averageAmount: 10, spentAmount: 5 }, { averageAmount: 20, spentAmount: 30, mark: true }, { averageAmount: 40 }];
const chart = <LineAreaHistoryChart data={{ points }} labels={{ average: '40 EUR', today: '23 Dec' }} graphWidth={300} />;
const drawn = (type: string) => screen.container.queryAll((element) => element.type === type);

test('charts beside each other have gradients of their own', async () => {
  await render(
    <>
      {chart}
      {chart}
    </>,
    { wrapper: inAurelle },
  );
  expect(new Set(drawn('RNSVGLinearGradient').map(({ props }) => props.name as string)).size).toBe(4);
});

test.each([
  ['first', inAurelle, /^Montserrat/],
  ['second', inSolenne, /^Figtree/],
])('the %s brand’s chart is labelled in its font', async (_, wrapper, family) => {
  await render(chart, { wrapper });
  const fonts = drawn('RNSVGText').map(({ props }) => (props.font as { fontFamily: string }).fontFamily);
  expect(fonts).toEqual([expect.stringMatching(family), expect.stringMatching(family)]);
});
