import { render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle as wrapper, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { Badge, type BadgeNumberProps } from './index.ts';

const { color_01: neutral, color_02: brand } = Aurelle.palette.global;

test.each<[string, Omit<BadgeNumberProps, 'label'>, object, string]>([
  ['the surface’s own', {}, { backgroundColor: brand[100], borderWidth: 0 }, neutral[50]],
  ['disabled ones', { disabled: true }, { backgroundColor: neutral[90] }, neutral[50]],
  [
    'an outline in the colour of the text',
    { outline: true },
    { backgroundColor: 'transparent', borderColor: neutral[50], borderWidth: 1 },
    neutral[50],
  ],
  ['a border', { borderColor: 'color_01.200' }, { backgroundColor: 'transparent', borderColor: neutral[200], borderWidth: 1 }, neutral[50]],
  [
    'the caller’s',
    { backgroundColor: 'color_01.400', contentColor: 'color_02.100', outline: true },
    { backgroundColor: neutral[400], borderColor: brand[100] },
    brand[100],
  ],
])('colours: %s', async (_, props, frame, color) => {
  const { getByText, root } = await render(<Badge.Number label="9" {...props} />, { wrapper });
  expect(styleOf(root as NonNullable<typeof root>)).toMatchObject(frame);
  expect(styleOf(getByText('9', { includeHiddenElements: true })).color).toBe(color);
});

test('a label of more than two characters stands in a pill', async () => {
  const { root, rerender } = await render(<Badge.Number label="99" />, { wrapper });
  expect(styleOf(root!).paddingHorizontal).toBeUndefined();
  await rerender(<Badge.Number label="99+" />);
  expect(styleOf(root!).paddingHorizontal).toBeGreaterThan(0);
});

test('screen readers find it by its label alone', async () => {
  const { queryByText, getByLabelText, rerender } = await render(<Badge.Icon icon={{ source: ShownFill }} />, { wrapper });
  expect(queryByText(neutral[50])).toBeNull();
  await rerender(<Badge.Icon icon={{ source: ShownFill }} accessibilityLabel="New" />);
  expect(getByLabelText('New')).toBeOnTheScreen();
});
