import type { UnknownAction } from '@reduxjs/toolkit';
import { renderHook } from '@testing-library/react-native';
import { DMMActions } from '#state/actions.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { dashboardLoaded, stateAfter } from '#testing/stateAfter.ts';
import { useRemainingFilters } from './useRemainingFilters.ts';

test('a deleted category or tag filters no more', async () => {
  const categoryDefinitions = { categoryDefinitions: [{ id: '9', name: 'Food', categoryDesign: 'home' as const }] };
  const tagsReceived = DMMActions.tags.getTagsSuccess({ hasUsedTags: true, tags: [{ id: 'trip', name: 'Trip' }] });
  const filters = { categoryIds: ['own', '9'], tagIds: ['trip', 'gift'], searchText: 'tea' };
  const filterAfter = async (...actions: UnknownAction[]) => {
    const wrapper = inFlow({ state: stateAfter([dashboardLoaded({ categoryDefinitions }), ...actions]) });
    return (await renderHook(() => useRemainingFilters(filters), { wrapper })).result.current;
  };
  expect(await filterAfter(tagsReceived)).toEqual({ categoryIds: ['9'], tagIds: ['trip'], searchText: 'tea' });
  expect(await filterAfter()).toMatchObject({ tagIds: ['trip', 'gift'] }); // the tags haven't been read
});
