/*
 * Checks the badges by their drawn styles and the ring by the springs it starts. The spring's
 * `start` is spied on but still runs, so its recorded options show from where each run set out. A
 * picture given as a mock function counts how often it is drawn.
 */
import { SpringValue } from '@component-factory/base';
import { Aurelle } from '@component-factory/theme-aurelle';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { AccountAvatar, type AccountAvatarHandle, type AccountAvatarProps } from './index.ts';

const badge = (testID: string) => ({ testID, visible: true });
const own = { container: { styles: { backgroundColor: '#123456' } } } as const;

test('badges are a third of the avatar, and those of the theme keep its colours', async () => {
  const more: AccountAvatarProps['moreFloatingPositioners'] = [
    { anchorOrigin: { vertical: 'top', horizontal: 'right' }, contentProps: { iconProps: { testID: 'bell', ...own } } },
  ];
  await render(
    <AccountAvatar size="large" favorite={{ ...badge('star'), ...own }} camera={badge('camera')} moreFloatingPositioners={more} />,
    { wrapper },
  );
  const { favorite } = Aurelle.components.accountAvatar;
  // The side is the avatar's size divided by pi and rounded, here 15. The bell keeps the caller's
  // colour, while the star was given the same colour and loses it to the theme.
  expect(['bell', 'star'].map((id) => styleOf(screen.getByTestId(id)))).toEqual([
    expect.objectContaining({ width: 15, backgroundColor: '#123456' }),
    expect.objectContaining({ width: 15, ...favorite.element.container?.styles }),
  ]);
  expect(screen.getByTestId('camera')).toBeOnTheScreen();
});

test('its ring runs again when asked and when its start or end changes, without drawing the picture anew', async () => {
  const run = jest.spyOn(SpringValue.prototype, 'start');
  const ref = createRef<AccountAvatarHandle>();
  const draw = jest.fn(() => null);
  const avatar = (progress: AccountAvatarProps['progress']) => <AccountAvatar ref={ref} source={draw} progress={progress} />;
  const { rerender } = await render(avatar({}), { wrapper });
  await act(async () => ref.current?.resetProgress());
  // The second record equals the first and starts nothing; the third changes just the end, which
  // the bar follows by itself.
  for (const progress of [{ start: 50 }, { start: 50 }, { start: 50, end: 10 }]) await rerender(avatar(progress));

  const length = Number(run.mock.calls[0]?.[0]?.to);
  // The first run ends at 0 percent, so its target is the whole length and the other starts can be
  // read as shares of it. A start of 50 gives 50.
  const starts = run.mock.calls.map(([options]) => Math.round((100 * Number(options?.from)) / length));
  expect(starts).toEqual([0, 0, 50, 50]);
  expect(draw).toHaveBeenCalledTimes(1);
});
