import { Aurelle } from '@component-factory/theme-aurelle';
import { render } from '@testing-library/react-native';
import { inAurelle as wrapper, styleOf } from '#testing/inTheme.tsx';
import { Paper, type PaperProps } from './index.ts';

const { color_02: brand } = Aurelle.palette.global;
const { shadow_02: shadow } = Aurelle.shadows.tokens;

test.each<[string, PaperProps, object]>([
  [
    'its colour and shadow',
    { backgroundColor: 'color_02.100', elevation: 2 },
    { backgroundColor: brand[100], boxShadow: shadow.boxShadow },
  ],
  ['no shadow', { elevation: 0 }, { boxShadow: undefined }],
  ['a gradient in place of the colour', { backgroundColor: 'color_02.100', gradient: {} }, { backgroundColor: undefined }],
  ['a share of the width, taken once', { width: '50%', spacing: { p: 's5' } }, { width: '50%', padding: 12 }],
  ['a border', { borderStyle: 'dashed', borderColor: 'color_02.100' }, { borderStyle: 'dashed', borderWidth: 2, borderColor: brand[100] }],
])('%s', async (_, props, style) => {
  const { root } = await render(<Paper {...props} />, { wrapper });
  const drawn = styleOf(root!);
  expect({ ...drawn, ...Object.fromEntries(Object.keys(style).map((key) => [key, drawn[key]])) }).toMatchObject(style);
});
