/*
 * Checks that the contrast fill appears only behind the number of a secondary button that asks for
 * it, and that a collapsed button keeps its label in its spoken name.
 */
import { render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { RoundButtonExpanded, type RoundButtonExpandedProps } from './index.ts';

const press = () => {};

test.each<[RoundButtonExpandedProps['appearance'], boolean, string | undefined]>([
  ['secondary', true, Aurelle.palette.global.color_02[100]],
  ['secondary', false, undefined],
  ['primary', true, undefined],
])('the number of a %s button, in contrast: %p', async (appearance, iconContrastFill, backgroundColor) => {
  const { getByText, getByRole } = await render(
    <RoundButtonExpanded
      expandedContent="Filters"
      minimizedContent={{ type: 'text', text: '3', iconContrastFill }}
      appearance={appearance}
      mode="collapsed"
      onPress={press}
    />,
    { wrapper },
  );
  expect(getByRole('button', { name: 'Filters, 3' })).toBeOnTheScreen();
  // The parent of the text is the circle around it, so its background shows whether the fill was
  // applied; `undefined` means that none was set.
  expect(styleOf(getByText('3').parent!).backgroundColor).toBe(backgroundColor);
});
