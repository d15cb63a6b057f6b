import { range } from 'es-toolkit';
import { changePayday, chooseForAll, cycleOf, endOf, startOf, usualPayday } from './cycles.ts';

const current = 2026 * 12;
const paydayPairs = range(1, 32).flatMap((from) => range(1, 32).map((to) => [from, to] as const));

it('a new payday leaves no cycle much shorter or longer than a month, and every day in one cycle', () => {
  const wrong = paydayPairs.filter(([from, to]) => {
    const paydays = changePayday(chooseForAll(usualPayday(from)), current, to);
    return range(current - 1, current + 3).some((cycle) => {
      const [start, end] = [startOf(paydays, cycle), endOf(paydays, cycle)];
      const length = end - start + 1;
      return length < 14 || length > 47 || range(start, end + 1).some((day) => cycleOf(paydays, day) !== cycle);
    });
  });
  expect(wrong).toEqual([]);
});
