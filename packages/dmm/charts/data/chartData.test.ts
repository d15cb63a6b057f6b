import { dayFromToday, daysOf } from '#testing/aggregates.ts';
import { findInitialIndex } from './cycleBars.ts';

const bars = (first: number, last: number) =>
  [...daysOf('now', first, last), ...daysOf('before', first - 30, first - 1)].map(({ date, cycleId }) => ({
    date,
    extraData: { y: 0, cycleId },
  }));

test.each([
  ['today, with the six days before it', -12, 17, 17],
  ['its first seven days while it is young', -3, 26, 23],
  ['its last day when today is that', -29, 0, 0],
])('a cycle opens with %s', (_, first, last, index) => expect(findInitialIndex(bars(first, last), 'now', 7)).toBe(index));

test('a cycle that has ended opens with its last day', () => {
  expect(findInitialIndex(bars(-60, -31).slice(0, 30), 'now', 7)).toBe(0);
});

test('a week counts for the newer of its cycles', () => {
  const week = (start: number, ...cycles: string[]) => ({
    date: dayFromToday(start),
    extraData: { y: 0, cycleId: cycles[0], endDate: dayFromToday(start + 6), impactedCycles: cycles.map((cycleId) => ({ cycleId })) },
  });
  const weeks = [week(12, 'now', 'next'), week(5, 'now'), week(-2, 'before', 'now'), week(-9, 'before'), week(-16, 'before')];
  expect(findInitialIndex(weeks, 'now', 4)).toBe(0);
  expect(findInitialIndex(weeks, 'now', 2)).toBe(1);
});
