import { fireEvent, render, screen } from '@testing-library/react-native';
import { inFlow } from '#testing/inFlow.tsx';
import { stateAfter } from '#testing/stateAfter.ts';
import { NewTagForm } from './NewTagForm.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

test('a name is taken by another tag, not by the one that it was given to', async () => {
  const form = (tags: Record<string, string>) => <NewTagForm tags={tags} isCreating={false} onChange={() => {}} onCreate={() => {}} />;
  const type = (name: string) => fireEvent.changeText(screen.getByLabelText('DMM.tags.createNewTagLabel'), name);
  const warning = () => screen.queryByText('DMM.tags.createTagWarning');
  await render(form({}), { wrapper: inFlow({ state: stateAfter([]) }) });
  await type('Bus');
  await fireEvent.press(screen.getByRole('button', { name: 'DMM.tags.create' }));
  await screen.rerender(form({ bus: 'Bus' }));
  expect(warning()).toBeNull();
  await type('Bus ');
  expect(warning()).toBeOnTheScreen();
});
