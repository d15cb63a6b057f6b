/*
 * Checks the icon button as drawn with a real theme: the text of its badge, its look under touch,
 * and the size taken from responsive styles. Each test goes through the draw helper, which
 * supplies an icon that a test's own properties may replace.
 */
import { fireEvent, render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { AurelleIconSet } from '@component-factory/icons';
import { inAurelle as wrapper, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { IconButton, type IconButtonProps } from './index.ts';

const iconSource = AurelleIconSet.Calendar.Outline;
const draw = (props: IconButtonProps) => render(<IconButton iconSource={iconSource} {...props} />, { wrapper });

// The rows stand on both sides of the limits where the badge changes: 99 and 100, and 9 and 10 for
// xSmall. Zero draws no badge.
test.each<[number, IconButtonProps['size'], string | undefined]>([
  [0, 'small', undefined],
  [99, 'small', '99'],
  [100, 'small', '100'],
  [9, 'xSmall', '..'],
  [10, 'xSmall', '10'],
])('%d notifications at size %s', async (quantity, size, text) => {
  const { queryByText } = await draw({ size, notifications: { quantity } });
  // The badge passes its quantity on as a number, so "99" is compared as 99. Number("..") is NaN,
  // which leaves the dots a string, and undefined stays as it is.
  expect(queryByText(/./)?.props.children).toEqual(text && (Number(text) || text));
});

test('it looks selected while it is touched, unless the caller says whether it is', async () => {
  const { 90: usual, 200: selected } = Aurelle.palette.global.color_01;
  // ShownFill stands in for the icon so that its colour can be found as text.
  const look = { iconSource: ShownFill, appearance: 'primary-300' } as const;
  const { getByText, getByRole, rerender } = await draw(look);
  getByText(usual);
  await fireEvent(getByRole('button'), 'pressIn');
  getByText(selected);
  // No pressOut is fired, so the button is still touched here, and the explicit false has to win
  // over the touch.
  await rerender(<IconButton {...look} selected={false} />);
  expect(getByText(usual)).toBeOnTheScreen();
});

test('responsive styles may carry its size', async () => {
  const { getByRole } = await draw({ size: 'small', sx: { size: 'large', ml: 4 }, accessibility: { accessibilityLabel: 'Calendar' } });
  expect(styleOf(getByRole('button', { name: 'Calendar' }))).toMatchObject({ width: 48, marginLeft: 4 });
});
