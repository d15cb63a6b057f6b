import { fireEvent, screen } from '@testing-library/react-native';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { openPage } from '#testing/openPage.tsx';
import { SavedInvestedEmptyStatePage } from './SavedInvestedEmptyStatePage.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key.split('.').at(-1) }) }));
const mockGoTo = jest.fn(async (_screen: string) => {
  throw new Error('There is no such screen');
});
jest.mock('../../../../core/bridges/hostModules.ts', () => ({
  ...jest.requireActual<object>('../../../../core/bridges/hostModules.ts'),
  NativeModuleNavigation: { goToAsync: (screenId: string) => mockGoTo(screenId) },
}));

test('each card leads to a screen of the host, which may refuse', async () => {
  jest.spyOn(console, 'log').mockReturnValue();
  await openPage({ route: DMMPaths.DMM_SAVED_INVESTED_EMPTY_STATE, component: SavedInvestedEmptyStatePage });
  for (const title of ['card1Title', 'card2Title', 'card3Title']) await fireEvent.press(screen.getByText(title));
  expect(mockGoTo.mock.calls).toEqual([['R47'], ['R154'], ['R95']]);
});
