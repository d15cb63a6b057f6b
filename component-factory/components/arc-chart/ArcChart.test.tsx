import { render, screen } from '@testing-library/react-native';
import { inAurelle, inSolenne } from '#testing/inTheme.tsx';
import { CircleGraph } from '#circle-graph/index.ts';
import { ArcChart } from './index.ts';

jest.mock('#circle-graph/index.ts', () => ({ CircleGraph: jest.fn(() => null) }));

const values = [20, 0, 79, 1];
const data = values.map((value, index) => ({ value, color: `color_0${index + 1}.100` as const })) as never;

test.each([
  ['by size, each long enough to be seen', inAurelle, [79, 20, 10], 90],
  ['in their order', inSolenne, [20, 79, 10], 280],
])('shares stand %s, along the arc of the theme', async (_, wrapper, shares, angle) => {
  await render(<ArcChart data={data} accessibility={{ accessibilityLabel: 'Expenses' }} />, { wrapper });
  const drawn = jest.mocked(CircleGraph).mock.lastCall![0].data;
  expect(drawn.slice(0, -1)).toEqual(shares);
  expect(109 / (109 + drawn.at(-1)!)).toBeCloseTo(angle / 360);
  expect(screen.getByRole('image', { name: 'Expenses' })).toBeOnTheScreen();
});
