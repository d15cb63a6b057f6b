import { Aurelle } from '@component-factory/theme-aurelle';
import { render, screen, userEvent } from '@testing-library/react-native';
import { inAurelle, inTheme } from '#testing/inTheme.tsx';
import { CloseButton } from './index.ts';

test('it says what it does and has an area for a finger', async () => {
  const onPress = jest.fn();
  await render(<CloseButton onPress={onPress} />, { wrapper: inAurelle });
  const button = screen.getByRole('button', { name: 'Fechar' });
  await userEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(1);
  const { container, touchTarget } = Aurelle.elementSize.xSmall;
  expect([button.props.hitSlop, container + 2 * touchTarget]).toEqual([touchTarget, 44]);
});

test('a theme without it gets a text', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const { closeButton: _closeButton, ...components } = Aurelle.components;
  // @ts-expect-error -- each brand's own record has it
  await render(<CloseButton />, { wrapper: inTheme({ ...Aurelle, components }) });
  expect(screen.getByText('CloseButton theme missing')).toBeOnTheScreen();
  warn.mockRestore();
});
