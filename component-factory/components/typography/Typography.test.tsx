import { Platform } from '@component-factory/base';
import { fireEvent, render } from '@testing-library/react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { Linking } from 'react-native';
import { inAurelle as wrapper, inTheme, styleOf } from '#testing/inTheme.tsx';
import { TypographyHighlight } from './TypographyHighlight.tsx';
import { Typography, type TypographyProps } from './index.ts';

const { colorTokens, colors } = Aurelle.typography;
const drawStyle = async (props: TypographyProps) => {
  const { getByText } = await render(<Typography {...props}>Text</Typography>, { wrapper });
  return styleOf(getByText('Text'));
};

test.each<[string, TypographyProps, object]>([
  ['the theme’s own look', {}, { fontSize: 14, color: colorTokens['primary-light'] }],
  [
    'a surface’s colour over all others',
    { variant: 'dark', colorsLevel: 'disabled', colorToken: 'primary-light' },
    { color: colorTokens['primary-dark'] },
  ],
  ['a level’s colour over a token’s', { colorsLevel: 'feedbackError', colorToken: 'primary-dark' }, { color: colors.feedbackError }],
  ['a line height from the font size', { appearance: 'body-200-01', lineHeight: 'distant' }, { fontSize: 16, lineHeight: 24 }],
  ['that font size may be another', { styles: { fontSize: '20px' }, lineHeight: 'superDistant' }, { fontSize: 20, lineHeight: 40 }],
  ['the later weight', { fontWeight: 'strong', alternativeStyleProperties: { fontWeight: 'slim' } }, { fontFamily: 'Montserrat-Regular' }],
  ['a phone’s own settings', { textAlign: 'left', native: { textAlign: 'center' } }, { textAlign: 'center' }],
  ['a style sheet’s alignment', { textAlign: 'end', styles: { textAlign: 'left' } }, { textAlign: 'right' }],
  ['an alignment among the styles', { styles: { textAlign: 'center' } }, { textAlign: 'center' }],
  [
    'responsive styles over the properties',
    { appearance: 'body-100-01', sx: { appearance: 'body-200-01', ml: 's5' } },
    { fontSize: 16, marginLeft: 12 },
  ],
  ['an absent style sets nothing', { colorToken: 'primary-dark', styles: { color: undefined } }, { color: colorTokens['primary-dark'] }],
])('%s', async (_, props, style) => {
  expect(await drawStyle(props)).toMatchObject(style);
});

test.each([
  ['iPhone', 'ios', 'italic'], // else it takes the family's upright face
  ['Android phone', 'android', undefined], // it would look for a file of another name
] as const)('an %s finds the italic face', async (_, os, fontStyle) => {
  const platform = jest.spyOn(Platform, 'is').mockImplementation((name) => name === os);
  const text = (
    <Typography fontStyle="italic" fontWeight="strong">
      Text
    </Typography>
  );
  const { getByText } = await render(text, { wrapper: inTheme({ ...Aurelle }) });
  const style = styleOf(getByText('Text'));
  expect([style.fontFamily, style.fontStyle]).toEqual(['Montserrat-BoldItalic', fontStyle]);
  platform.mockRestore();
});

test.each([
  ['— €', 'Valor desconhecido €'],
  ['Tem — / 100 EUR', 'Tem Valor desconhecido / 100 EUR'],
  ['CAFÉ — LISBOA', undefined],
])('a screen reader says of "%s": %s', async (text, label) => {
  const { getByText } = await render(<Typography>{text}</Typography>, { wrapper });
  expect((getByText(text).props as { accessibilityLabel?: string }).accessibilityLabel).toBe(label);
});

test('what the theme lacks is reported, and nothing drawn', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  const theme = { ...Aurelle, typography: { ...Aurelle.typography, highlight: undefined } };
  const missing = 'body-900-01' as 'body-100-01';
  const { toJSON } = await render(
    <>
      <Typography appearance={missing}>Text</Typography>
      <TypographyHighlight>Text</TypographyHighlight>
    </>,
    { wrapper: inTheme(theme) },
  );
  expect(toJSON()).toBeNull();
  expect(warn.mock.calls.flat()).toEqual([expect.stringContaining('appearance: body-900-01'), expect.stringContaining('highlight')]);
});

test('a part that fails to draw takes only its own text with it', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  const Broken = () => {
    throw new Error('No amount');
  };
  const { getByText } = await render(
    <>
      <Typography>
        Balance <Broken />
      </Typography>
      <Typography>Next</Typography>
    </>,
    { wrapper },
  );
  getByText('Error loading typography....');
  getByText('Next');
  expect(log).toHaveBeenCalledWith('No amount', expect.anything());
});

test('words that wrap are texts of their own', async () => {
  const { getAllByText } = await render(<Typography wrap>one two three</Typography>, { wrapper });
  expect(getAllByText(/./).map(({ props }) => props.children as string)).toEqual(['one ', 'two ', 'three']);
});

test('a link opens, and is no more than a text, so that it breaks with the lines around it', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  const { getByRole } = await render(<Typography link="https://example.com">Terms</Typography>, { wrapper });
  expect(getByRole('link').type).toBe('Text');
  await fireEvent.press(getByRole('link'));
  expect(open).toHaveBeenCalledWith('https://example.com');
});

test('words that are laid out one by one are read aloud together', async () => {
  const { getByLabelText, getByText } = await render(<Typography wrap>Save every month</Typography>, { wrapper });
  expect(getByLabelText('Save every month')).toHaveTextContent('Save');
  expect(getByText('month').props).toMatchObject({ accessible: false, importantForAccessibility: 'no' });
});
