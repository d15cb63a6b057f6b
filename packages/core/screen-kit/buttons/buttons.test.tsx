import { inAurelle, inSolenne, styleOf } from '@component-factory/components/testing';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { ConfirmationOperation, ContinueButton, type ContinueButtonProps, useDebounceOnPress } from './index.ts';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const { loading, done, confirm } = ConfirmationOperation;
type Step = number | 'press' | { operationStatus?: ConfirmationOperation; disabled?: boolean };

test.each<[string, Step[], number]>([
  ['a double tap counts once, though the screen is drawn again in between', ['press', {}, 100, 'press'], 1],
  ['a later press counts', ['press', 300, 'press'], 2],
  ['none counts while the operation runs or is done', [{ operationStatus: loading }, 'press', { operationStatus: done }, 'press'], 0],
  [
    'the first counts at once when the operation has failed',
    ['press', { operationStatus: loading }, 100, { operationStatus: confirm }, 'press'],
    2,
  ],
  ['none counts while it is disabled', [{ disabled: true }, 'press'], 0],
])('%s', async (_, steps, count) => {
  const pressed = jest.fn();
  const { result, rerender } = await renderHook(
    (options: Exclude<Step, number | string>) => useDebounceOnPress({ debounceTimeMs: 300, ...options, onPress: () => pressed() }),
    { initialProps: {} },
  );
  for (const step of steps) {
    if (step === 'press') await act(async () => result.current.onPressButton.next(undefined));
    else if (typeof step === 'number') await act(() => jest.advanceTimersByTimeAsync(step));
    else await rerender(step);
  }
  expect(pressed).toHaveBeenCalledTimes(count);
});

test('the main button says what it does and when that is done; the other one needs a handler', async () => {
  const labels = async (props: ContinueButtonProps) => {
    const { unmount } = await render(<ContinueButton {...props} />, { wrapper: inAurelle });
    const texts = screen
      .queryAllByRole('button')
      .map((button) => button.queryAll(({ type }) => type === 'Text').map(({ children }) => children[0]));
    await unmount();
    return texts.flat();
  };
  expect(await labels({ button: {}, link: { children: 'Later' } })).toEqual(['nestra.continueButton']);
  expect(await labels({ button: { children: 'Send', state: done }, link: { children: 'Later', onPress: jest.fn() } })).toEqual([
    'shared.security.done',
    'Later',
  ]);
});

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
