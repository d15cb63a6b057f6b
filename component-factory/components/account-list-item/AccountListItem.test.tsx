/*
 * Checks the account row, above all when a private balance shows and hides. There the words 'Show'
 * stand for the hidden state, and fake timers are moved to just before and after the moment of
 * hiding. The other tests look at which side wins when caller and theme both give a colour, a
 * space or a mark.
 */
import { Aurelle } from '@component-factory/theme-aurelle';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { inAurelle as wrapper, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { type AccountBalance, AccountListItem, type AccountListItemProps } from './index.ts';

describe('a private balance', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const onPress = jest.fn();
  beforeEach(() => onPress.mockClear());
  // `props` comes last, so a test can add to the row or replace what is set here.
  const row = (balance: Partial<AccountBalance> = {}, title = 'Salary', props: AccountListItemProps = {}) => (
    <AccountListItem
      middleContent={{ title: { text: title } }}
      balance={{ amount: -12, currency: 'EUR', privacy: true, textModePrivacy: 'Show', ...balance }}
      {...props}
    />
  );
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
  // The text that offers to show the balance is there while it is hidden, so its absence means
  // shown.
  const isShown = () => screen.queryByText('Show') === null;
  const reveal = async () => {
    await fireEvent.press(screen.getByText('Show'));
    // Leaves time for the change to be drawn; this second already counts towards the time until
    // the balance hides.
    await pass(1000);
    expect(isShown()).toBe(true);
  };

  test.each<[Partial<AccountBalance>, number]>([
    [{}, 5000],
    [{ hideBalanceCustomDuration: 2000 }, 2000],
  ])('with %j hides again after %d ms', async (balance, duration) => {
    await render(row(balance), { wrapper });
    await reveal();
    // With 5000 this reaches 1000 + 3900 = 4900 ms after the press, just before hiding; the next
    // second leads to 5900, well after it.
    await pass(duration - 1100);
    expect(isShown()).toBe(true);
    await pass(1000);
    expect(isShown()).toBe(false);
  });

  test('stays while its timer is off, also if that was running', async () => {
    const { rerender } = await render(row(), { wrapper });
    await reveal();
    // The timer has been running for a second by now, so turning it off must also stop the one
    // under way.
    await rerender(row({ disableTimer: true }));
    await pass(10_000);
    expect(isShown()).toBe(true);
  });

  test('follows the setting, and a timer of before doesn’t hide it', async () => {
    const { rerender } = await render(row(), { wrapper });
    await reveal();
    await rerender(row({ privacy: false }));
    await pass(10_000);
    expect(isShown()).toBe(true);
    // Privacy comes back after the old timer would have ended, and the balance must hide again
    // rather than stay revealed.
    await rerender(row());
    await pass(1000);
    expect(isShown()).toBe(false);
  });

  test('of another account is never seen in a row that is used again', async () => {
    const { rerender } = await render(row(), { wrapper });
    await reveal();
    await rerender(row({}, 'Savings'));
    // No time is let pass here: the other account's balance has to be hidden in the very drawing
    // that brings the new title.
    expect(isShown()).toBe(false);
  });

  test('is shown without pressing its row, and a screen reader asks the row for it', async () => {
    await render(row({}, 'Salary', { onPress, testID: 'row' }), { wrapper });
    await reveal();
    expect(onPress).not.toHaveBeenCalled();
    // Longer than the 5000 ms of the theme, so the balance is hidden again and the row offers its
    // action once more.
    await pass(6000);
    await fireEvent(screen.getByTestId('row'), 'accessibilityAction', { nativeEvent: { actionName: 'reveal' } });
    await pass(1000);
    expect(isShown()).toBe(true);
  });
});

test('a text takes the caller’s colour, whatever kind the theme’s is of', async () => {
  await render(<AccountListItem middleContent={{ accountNumber: { text: '123', colorsLevel: 'feedbackError' } }} />, { wrapper });
  expect(styleOf(screen.getByText('123')).color).toBe(Aurelle.typography.colors.feedbackError);
});

test('a number that differs at its end can take two lines', async () => {
  await render(<AccountListItem middleContent={{ title: { text: 'Ana' }, text: { text: 'PT50', numberOfLines: 2 } }} />, { wrapper });
  // The title keeps to one line by default; the caller's number of lines applies to its own text
  // alone.
  expect(['Ana', 'PT50'].map((text): unknown => screen.getByText(text).props.numberOfLines)).toEqual([1, 2]);
});

test('a glyph takes the colour of its slot, and an element stays as it is', async () => {
  const source = ShownFill;
  await render(
    <AccountListItem startContent={{ content: { icon: { source } } }} endContent={{ content: <ShownFill fill="own" /> }} variant="dark" />,
    { wrapper },
  );
  // `ShownFill` writes its colour as text, so the colour that reached the glyph can be looked up
  // on screen.
  expect(screen.getByText(Aurelle.palette.global.color_01[50])).toBeOnTheScreen();
  expect(screen.getByText('own')).toBeOnTheScreen();
});

test('the caller’s space wins over the theme’s, side by side', async () => {
  await render(<AccountListItem testID="row" paddingTop={1} paddingHorizontal={2} marginBottom={undefined} />, { wrapper });
  const { padding, paddingTop, paddingHorizontal, marginBottom } = styleOf(screen.getByTestId('row'));
  // An undefined margin counts as not given and leaves the theme's. The theme's `padding` remains
  // beside the more specific values of the caller.
  expect([padding, paddingTop, paddingHorizontal, marginBottom]).toEqual([16, 1, 2, Number.parseInt(Aurelle.spacing.s4, 10)]);
});

test('the mark of the main account can be taken off', async () => {
  const row = (favorite?: { visible: boolean }) => <AccountListItem mainAccount profile={{ image: { favorite } }} />;
  const { toJSON, rerender } = await render(row(), { wrapper });
  // The mark has no test ID here, so the size of the drawn tree tells whether it is there: without
  // it the tree is smaller.
  const marked = JSON.stringify(toJSON()).length;
  await rerender(row({ visible: false }));
  expect(JSON.stringify(toJSON()).length).toBeLessThan(marked);
});
