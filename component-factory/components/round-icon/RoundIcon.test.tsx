import { Aurelle } from '@component-factory/theme-aurelle';
import { render, screen } from '@testing-library/react-native';
import { inTheme, ShownFill, styleOf } from '#testing/inTheme.tsx';
import { RoundIcon, type RoundIconProps } from './index.ts';

const glyph = Object.assign(ShownFill, { Glyph: ShownFill }) as never;
const { roundIcon } = Aurelle.components;
const home = {
  ...roundIcon.categories.home!,
  icon: { default: glyph, outline: glyph },
  color: '#AA0000',
  backgroundColor: '#FFEEEE',
} as const;
const wrapper = inTheme({
  ...Aurelle,
  components: { ...Aurelle.components, roundIcon: { ...roundIcon, categories: { home } } },
});

test.each<[RoundIconProps, string, string]>([
  [{}, '#AA0000', '#FFEEEE'],
  [{ reverseColors: true }, '#FFEEEE', '#AA0000'],
  [{ reverseColors: true, customStyles: { iconColor: '#00FF00' } }, '#00FF00', '#AA0000'],
])('a category with %j', async (props, fill, background) => {
  await render(<RoundIcon mode="category" category="home" testID="icon" {...props} />, { wrapper });
  expect(screen.getByText(fill)).toBeOnTheScreen();
  expect(styleOf(screen.getByTestId('icon').children[0] as never).backgroundColor).toBe(background);
});

test('a category that the theme lacks is reported, and nothing drawn', async () => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const { toJSON } = await render(<RoundIcon mode="category" category="moon" />, { wrapper });
  expect(toJSON()).toBeNull();
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('category: moon'));
  warn.mockRestore();
});
