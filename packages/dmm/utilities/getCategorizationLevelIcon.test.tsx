/*
 * Checks icons at the edges of the levels, whose ends are exclusive: 50.9 is still Beginner, 51
 * already Apprentice. Negative and NaN percentages get Master, as 100 does.
 */
import { AurelleIconSet } from '@component-factory/icons';
import { getCategorizationLevelIcon } from './getCategorizationLevelIcon.ts';

const { Apprentice, Beginner, Expert, Master, Mentor } = AurelleIconSet;

it.each([
  [0, Beginner],
  [50.9, Beginner],
  [51, Apprentice],
  [75, Mentor],
  [99.9, Expert],
  [100, Master],
  [-1, Master],
  [Number.NaN, Master],
])('gives %d per cent its level', (percentage, icon) => {
  expect(getCategorizationLevelIcon(percentage)).toBe(icon.Fill);
});
