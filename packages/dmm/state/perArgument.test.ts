import { createSelector } from '@reduxjs/toolkit';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { getAllCycleIds } from './cycles/selectors.ts';
import { perArgument } from './perArgument.ts';

it('keeps an answer for each argument, told by its content, and forgets the oldest of many', () => {
  const state = stateAfter([dashboardLoaded()]);
  const select = perArgument(({ id }: { id: string }) => createSelector([getAllCycleIds], (cycleIds) => [...cycleIds, id]));

  const answer = select(state, { id: 'one' });
  expect(answer).toEqual(['now', 'before', 'one']);
  select(state, { id: 'two' });
  expect(select(state, { id: 'one' })).toBe(answer);

  for (let index = 0; index < 300; index += 1) select(state, { id: String(index) });
  expect(select(state, { id: 'one' })).not.toBe(answer);
});
