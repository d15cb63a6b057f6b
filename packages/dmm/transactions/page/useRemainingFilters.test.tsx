import { renderHook } from '@testing-library/react-native';
import { dashboardLoaded, stateAfter } from '#state/stateAfter.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { useRemainingFilters } from './useRemainingFilters.ts';

test('a deleted category filters no more', async () => {
  const categoryDefinitions = { categoryDefinitions: [{ id: '9', name: 'Food', categoryDesign: 'home' as const }] };
  const wrapper = inFlow({ state: stateAfter([dashboardLoaded({ categoryDefinitions })]) });
  const { result } = await renderHook(() => useRemainingFilters({ categoryIds: ['own', '9'], searchText: 'tea' }), { wrapper });
  expect(result.current).toEqual({ categoryIds: ['9'], searchText: 'tea' });
});
