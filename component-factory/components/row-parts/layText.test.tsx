import { render, screen } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { Typography, type TypographyProps } from '#typography/index.ts';
import { layText } from './index.ts';

const { colors, colorTokens } = Aurelle.typography;
const PLACE: TypographyProps = { colorsLevel: 'neutralPrimary', alternativeStyleProperties: { textTransform: 'uppercase', marginTop: 4 } };

test.each<[TypographyProps, object]>([
  [{}, { color: colors.neutralPrimary, textTransform: 'uppercase', marginTop: 4 }],
  [{ colorToken: 'secondary-light' }, { color: colorTokens['secondary-light'] }],
  [{ textCase: 'lower' }, { textTransform: 'lowercase', marginTop: 4 }],
  [
    { appearance: undefined, alternativeStyleProperties: { marginTop: 0 } },
    { textTransform: 'uppercase', marginTop: 0 },
  ],
])('a text with %j over those of its place', async (props, expected) => {
  await render(<Typography {...layText(PLACE, props)}>Text</Typography>, { wrapper });
  expect(styleOf(screen.getByText('Text'))).toMatchObject(expected);
});
