import { fireEvent, screen } from '@testing-library/react-native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { settle } from '@vantor/core/testing';
import { act } from 'react';
import { ChatbotPaths } from '#navigation/ChatbotPaths.ts';
import { openPage } from '#testing/openPage.tsx';
import { ChatHeader } from './ChatHeader.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key, i18n: {} }) }));
beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}));
afterEach(() => jest.restoreAllMocks());

test('a press on the cross closes the module once', async () => {
  const dismiss = jest.spyOn(NativeBridgeNavigation, 'dismiss').mockImplementation();
  const { asked } = await openPage({ route: ChatbotPaths.CHATBOT, component: ChatHeader, answers: {} });
  const cross = screen.getByRole('button', { name: /close|fechar/i });
  for (const _press of [1, 2]) await fireEvent.press(cross);
  await act(() => settle(1000));
  expect(dismiss).toHaveBeenCalledTimes(1);
  expect(asked('ProcessAction')).toEqual([]);
});
