/*
 * Draws the continue button under each brand's wrapper and checks its labels, its padding and that
 * a press gets through.
 */
import { inAurelle, inSolenne, styleOf } from '@component-factory/components/testing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ConfirmationOperation, ContinueButton, type ContinueButtonProps } from './index.ts';

// Texts come back as their keys, so the expectations hold whatever the translations say.
jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the main button says what it does and when that is done; the other one needs a handler', async () => {
  const labels = async (props: ContinueButtonProps) => {
    const { unmount } = await render(<ContinueButton {...props} />, { wrapper: inAurelle });
    // Collects the first child of each text inside a button, in drawing order, so a button that
    // isn't drawn leaves no entry.
    const texts = screen
      .queryAllByRole('button')
      .map((button) => button.queryAll(({ type }) => type === 'Text').map(({ children }) => children[0]));
    await unmount();
    return texts.flat();
  };
  // The link has a label but no `onPress`, so only the main button's default label remains.
  expect(await labels({ button: {}, link: { children: 'Later' } })).toEqual(['nestra.continueButton']);
  expect(
    await labels({ button: { children: 'Send', state: ConfirmationOperation.done }, link: { children: 'Later', onPress: jest.fn() } }),
  ).toEqual(['shared.security.done', 'Later']);
});

// 12 and 24 are the brands' own defaults. The row with 0 guards the `??` in the component: with
// `||` it would end at 24 again.
test.each([
  ['first', inAurelle, {}, 12],
  ['second', inSolenne, {}, 24],
  ['second', inSolenne, { bottomSpacing: 0 }, 0],
])('the %s brand leaves room below, unless told otherwise', async (_, wrapper, props, paddingBottom) => {
  const { root } = await render(<ContinueButton {...props} />, { wrapper });
  expect(root && styleOf(root)).toMatchObject({ paddingTop: 32, paddingBottom });
});

test('a press of the button reaches its handler', async () => {
  const onPress = jest.fn();
  await render(<ContinueButton button={{ onPress }} />, { wrapper: inAurelle });
  await fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
