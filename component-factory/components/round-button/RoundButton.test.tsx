import { render } from '@testing-library/react-native';
import { processColor } from 'react-native';
import { Aurelle } from '@component-factory/theme-aurelle';
import { inAurelle, inSolenne, styleOf } from '#testing/inTheme.tsx';
import { RoundButton, type RoundButtonProps } from './index.ts';

const press = () => {};

test.each<[string, RoundButtonProps, object, boolean]>([
  ['a floating one has a shadow', { floating: true, bottom: 16 }, { position: 'absolute', bottom: 16 }, true],
  ['unless it is told not to', { floating: true, shadow: false }, { position: 'absolute' }, false],
  ['others lie flat', {}, { position: 'relative' }, false],
])('%s', async (_, props, place, hasShadow) => {
  // Place and shadow sit on different views: the outermost box is positioned, while the button
  // inside it carries the shadow.
  const { root, getByRole } = await render(<RoundButton {...props} onPress={press} />, { wrapper: inAurelle });
  expect(styleOf(root!)).toMatchObject(place);
  expect(styleOf(getByRole('button')).boxShadow !== undefined).toBe(hasShadow);
});

test.each<[RoundButtonProps['appearance'], string]>([
  ['secondary-100', 'edge'],
  ['primary-100', 'disc'],
])('the ring of %s takes the colour of its %s', async (appearance) => {
  const { container } = await render(<RoundButton appearance={appearance} progressBar={{ progress: { end: 50 } }} />, {
    wrapper: inAurelle,
  });
  // Only the last circle drawn is compared. Its stroke holds a processed number, so the expected
  // colour goes through `processColor` too.
  const strokes = container.queryAll(({ type }) => type === 'RNSVGCircle').map(({ props }) => props.stroke as { payload: number });
  expect(strokes.at(-1)?.payload).toBe(processColor(Aurelle.palette.global.color_02[100]));
});

test('a brand draws appearances that it lacks', async () => {
  const { getByRole } = await render(<RoundButton appearance="tertiary-200" size="xxxLarge" onPress={press} />, { wrapper: inSolenne });
  // A width can be read only if some appearance was found, since otherwise a notice would be drawn
  // and there would be no button to look up.
  expect(styleOf(getByRole('button'))).toMatchObject({ width: 56 });
});
