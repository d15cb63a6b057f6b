import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Header } from './index.ts';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ goBack: mockGoBack }) }));

test.each([
  ['first', inAurelle],
  ['second', inSolenne],
])('the %s brand leads back, and has a cross only for who can close', async (_, wrapper) => {
  const onPressClose = jest.fn();
  const { rerender } = await render(<Header headerTitle="Vaults" onPressClose={onPressClose} />, { wrapper });
  screen.getByRole('header', { name: 'Vaults' });
  mockGoBack.mockClear();
  await fireEvent.press(screen.getByRole('button', { name: 'Voltar' }));
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect([mockGoBack.mock.calls.length, onPressClose.mock.calls.length]).toEqual([1, 1]);
  await rerender(<Header noBack onPressClose={onPressClose} endContent={<Text>Menu</Text>} />);
  expect(screen.queryAllByRole('button')).toEqual([]);
  expect(screen.getByText('Menu')).toBeTruthy();
});
