import { type BudgetFigures, toBudgetSegments } from './toBudgetSegments.ts';

const of = (spent: number, totalAmount: number, upcomingAmount = 0): BudgetFigures => ({ spent, totalAmount, upcomingAmount });

test.each<[string, BudgetFigures, [number, string][]]>([
  [
    'half spent',
    of(50, 100),
    [
      [50, 'spent'],
      [50, 'available'],
    ],
  ],
  [
    'near its end',
    of(95, 100),
    [
      [95, 'spent'],
      [5, 'nearLimit'],
    ],
  ],
  ['used up', of(100, 100), [[100, 'spent']]],
  [
    'used up by what is to be paid',
    of(90, 100, 20),
    [
      [90, 'spent'],
      [20, 'upcoming'],
    ],
  ],
  [
    'exceeded',
    of(120, 100, -30),
    [
      [20, 'exceeded'],
      [30, 'upcoming'],
    ],
  ],
  ['untouched', of(0, 100), [[100, 'available']]],
  ['with more refunded than spent', of(-120, 100), [[100, 'available']]],
  ['without an amount', of(0, 0), [[1, 'spent']]],
  ['used up by amounts that don’t add up exactly', of(0.1 + 0.2, 0.3), [[0.3, 'spent']]],
])('a budget %s', (_, figures, parts) => {
  const segments = toBudgetSegments(figures);
  expect(segments.map(({ color }) => color)).toEqual(parts.map(([, color]) => color));
  parts.forEach(([weight], index) => expect(segments[index]?.weight).toBeCloseTo(weight));
});
