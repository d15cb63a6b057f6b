import { fireEvent, render, screen } from '@testing-library/react-native';
import { inAurelle, inSolenne } from '#testing/inTheme.tsx';
import { CoachMark, type CoachMarkProps } from './index.ts';

const footerOf = () => screen.queryByText('1/3')?.parent?.queryAll(({ props }) => props.accessibilityRole === 'button').length;

test.each([
  ['Aurelle’s footer', inAurelle, 1],
  ['Solenne’s header', inSolenne, 0],
])('the step stands in %s', async (_, wrapper, buttonsBeside) => {
  await render(<CoachMark indexLabel="1/3" rightButton={{ label: 'Next' }} />, { wrapper });
  expect(footerOf()).toBe(buttonsBeside);
});

test.each<[CoachMarkProps, string[]]>([
  [{ description: 'Text', title: '' }, ['Text']],
  [{ title: 'Title', rightButton: { label: 'Next' } }, ['Title', 'Next']],
  [{ title: 'Title', leftButton: { label: 'Skip' }, rightButton: { label: 'Next' } }, ['Title', 'Skip', 'Next']],
])('%j shows only what it has', async (props, texts) => {
  await render(<CoachMark {...props} />, { wrapper: inAurelle });
  const shown = screen.container.queryAll(({ type }) => type === 'Text').map(({ children: [text] }) => text);
  expect(shown).toEqual(texts);
});

test('the close button is there to be pressed', async () => {
  const onCloseButtonPress = jest.fn();
  const { rerender } = await render(<CoachMark onCloseButtonPress={onCloseButtonPress} />, { wrapper: inAurelle });
  await fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
  expect(onCloseButtonPress).toHaveBeenCalledTimes(1);
  await rerender(<CoachMark />);
  expect(screen.queryByRole('button')).toBeNull();
});
