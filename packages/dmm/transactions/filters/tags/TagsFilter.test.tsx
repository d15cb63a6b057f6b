import { fireEvent, render, screen } from '@testing-library/react-native';
import { DMMActions } from '#state/actions.ts';
import { inFlow } from '#testing/inFlow.tsx';
import { stateAfter } from '#testing/stateAfter.ts';
import { TagsFilter } from './TagsFilter.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

test('tags beyond the first rows are shown on request, and brought into sight', async () => {
  const tags = Array.from({ length: 9 }, (_, index) => ({ id: String(index), name: `${index}${'o'.repeat(60)}` }));
  const state = stateAfter([DMMActions.tags.getTagsSuccess({ hasUsedTags: true, tags, contextId: '' })]);
  const scrollToBottom = jest.fn();
  await render(<TagsFilter tagIdsSelected={[]} onSubmitTags={jest.fn()} scrollToBottom={scrollToBottom} />, {
    wrapper: inFlow({ state }),
  });
  expect(screen.getAllByRole('checkbox')).toHaveLength(3);
  await fireEvent.press(screen.getByText('DMM.tags.seeAllTags'));
  expect(screen.getAllByRole('checkbox')).toHaveLength(9);
  expect(scrollToBottom).toHaveBeenCalledTimes(2);
  await fireEvent.press(screen.getByText('DMM.tags.seeLessTags'));
  expect(screen.getAllByRole('checkbox')).toHaveLength(3);
});
