import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { settle } from '@vantor/core/testing';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { EditCategoryPage } from './EditCategoryPage.tsx';
import { EditCustomCategoriesPage } from './EditCustomCategoriesPage.tsx';
import { NewCategoryIconPage } from './NewCategoryIconPage.tsx';
import { NewCategoryNamePage } from './NewCategoryNamePage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: { language: 'pt' } }) }));

const { createPendingCustomCategory, fetchPersonalizedCategoriesSuccess } = DMMActions.categories;
const own = (id: string, name = id) => ({ id, name, iconId: 'waves', iconBase64: 'waves', categoryGroup: CategoryGroup.Expenses });
const known = (...names: string[]) => fetchPersonalizedCategoriesSuccess({ personalizedCategory: names.map((name) => own(name)) });
const dog = { iconId: 'dog', iconBase64: 'dog', groupId: '1' };
const accepted = () => ({ data: {}, metadata: { success: true, correlationId: 'command' } });
const refused = () => ({ data: {}, metadata: { success: false } });

const field = (form: string) => screen.getByLabelText(`DMM.customCategories.${form}.name`);
const type = async (form: string, text: string) => {
  await fireEvent(field(form), 'focus');
  await fireEvent.changeText(field(form), text);
  await fireEvent(field(form), 'blur');
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const wait = () => act(async () => settle(50));

const nameNew = (answer: () => object, answers = {}) =>
  openPage({
    route: DMMPaths.DMM_NEW_CATEGORY_NAME,
    component: NewCategoryNamePage,
    params: { categoryItem: dog, categoryType: CategoryGroup.Income },
    actions: [known('Surf')],
    answers: { CreatePersonalizedCategory: answer, ...answers },
  });
const CREATE = 'DMM.customCategories.newCategoryName.create';

beforeEach(() => jest.spyOn(console, 'log').mockReturnValue());

test('a new category is created once, by its trimmed name, and waits for the service where the customer began', async () => {
  const { asked, dmm, pop } = await nameNew(accepted);
  await type('newCategoryName', ' gATO do JOÃO ');
  await press(CREATE);
  await press(CREATE);
  await wait();
  expect(asked('CreatePersonalizedCategory').map(({ data }) => data.category)).toEqual([
    { name: 'Gato do João', iconId: 'dog', categoryGroup: 'Income' },
  ]);
  expect(dmm().categories.customCategories.data.command).toMatchObject({ name: 'Gato do João', iconBase64: 'dog', isPending: true });
  expect(dmm().toasts.globalToastInfo).toHaveLength(1);
  expect(pop.mock.calls).toEqual([[2]]);
});

test.each([
  ['   ', 'error'],
  ['SURF ', 'errorExist'],
])('the name "%s" isn’t sent', async (name, error) => {
  const { asked } = await nameNew(accepted);
  await type('newCategoryName', name);
  expect(screen.getByText(`DMM.customCategories.newCategoryName.${error}`)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: CREATE })).toBeDisabled();
  expect(asked('CreatePersonalizedCategory')).toEqual([]);
});

test('what is typed before a refused character has left the phone isn’t lost', async () => {
  await nameNew(accepted);
  for (const text of ['Cat', 'Cat%', 'Cat%s', 'Cat%s 2']) await fireEvent.changeText(field('newCategoryName'), text);
  expect(field('newCategoryName').props.value).toBe('Cats 2');
});

test('a refused creation keeps what was typed, and can be sent again', async () => {
  const { dmm, pop } = await nameNew(refused);
  await type('newCategoryName', 'Cats');
  await type('newCategoryName', 'Cats 😺');
  await press(CREATE);
  await wait();
  expect(pop).not.toHaveBeenCalled();
  expect(dmm().categories.customCategories.ids).toEqual(['Surf']);
  expect(field('newCategoryName').props.value).toBe('Cats');
  expect(screen.getByRole('button', { name: CREATE })).toBeEnabled();
});

test('a creation whose answer was lost is found out', async () => {
  await nameNew(() => undefined as never, {
    GetPersonalizedCategories: () => ({ data: { personalizedCategory: [own('Cats')] } }),
  });
  await type('newCategoryName', 'Cats');
  await press(CREATE);
  await act(async () => settle(3100));
  await type('newCategoryName', 'Cats');
  expect(screen.getByText('DMM.customCategories.newCategoryName.errorExist')).toBeOnTheScreen();
});

test('a category is saved only when its name or icon is another', async () => {
  let end: (answer: object) => void = () => {};
  const { asked, dispatch, dmm, goBack } = await openPage({
    route: DMMPaths.DMM_EDIT_CATEGORY,
    component: EditCategoryPage,
    params: { category: own('Surf') },
    actions: [known('Surf', 'Tea')],
    answers: { UpdatePersonalizedCategory: accepted, GetCommandStageStatus: () => new Promise<object>((resolve) => (end = resolve)) },
  });
  const save = () => screen.getByRole('button', { name: 'DMM.customCategories.editCategory.saveChanges' });
  expect(save()).toBeDisabled();
  await type('editCategory', 'tea');
  expect(save()).toBeDisabled();
  await type('editCategory', 'Surf ');
  expect(save()).toBeDisabled();
  await type('editCategory', 'Waves');
  await fireEvent.press(save());
  await wait();
  expect(asked('UpdatePersonalizedCategory')[0]?.data.categoryToBeUpdated).toMatchObject({ id: 'Surf', name: 'Waves' });
  const surf = () => dmm().categories.customCategories.data.Surf;
  expect(surf()).toMatchObject({ name: 'Waves', isPending: true });
  expect(goBack).toHaveBeenCalledTimes(1);
  await dispatch(known('Surf', 'Tea')); // read before the command has ended
  end({ data: { payload: { correlationIds: [{ correlationId: 'command', status: 'Done' }] } } });
  await waitFor(() => expect(surf()?.name).toBe('Waves'));
});

test('a failed icon library can be asked for again; the chosen icon goes on to the name', async () => {
  const answer = jest
    .fn(() => ({ data: { icons: [dog] } }))
    .mockImplementationOnce(() => {
      throw new Error('Down');
    });
  const { navigate } = await openPage({
    route: DMMPaths.DMM_NEW_CATEGORY_ICON,
    component: NewCategoryIconPage,
    params: { categoryType: CategoryGroup.Income, categoryName: 'Cats' },
    answers: { GetPersonalizedCategoriesLibrary: answer },
  });
  await wait();
  await press('DMM.customCategories.newCategoryIcon.retry');
  await wait();
  await fireEvent.press(screen.getByRole('radio', { name: /icons\.dog$/ }));
  expect(navigate).toHaveBeenCalledWith(DMMPaths.DMM_NEW_CATEGORY_NAME, {
    categoryItem: dog,
    categoryType: 'Income',
    categoryName: 'Cats',
  });
});

test('categories keep the places that they had; newer ones follow, those that wait last', async () => {
  const { dispatch } = await openPage({
    route: DMMPaths.DMM_EDIT_CUSTOM_CATEGORIES,
    component: EditCustomCategoriesPage,
    actions: [known('Tea', 'Bus', 'Surf')],
  });
  const shown = () => screen.getAllByText(/^[A-Z][a-z]+$/).map(({ children }) => children[0]);
  expect(shown()).toEqual(['Bus', 'Surf', 'Tea']);
  await dispatch(createPendingCustomCategory(own('Arts')), known('Tea', 'Bus', 'Zoo'));
  expect(shown()).toEqual(['Bus', 'Tea', 'Zoo', 'Arts']);
  await dispatch(known());
  await dispatch(DMMActions.global.deletePersonalizedCategorySuccess('Arts'));
  expect(screen.getByText('DMM.categorization.customCategorization.edit.emptyState.button')).toBeOnTheScreen();
});
