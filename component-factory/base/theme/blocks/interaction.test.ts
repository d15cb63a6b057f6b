/*
 * Checks which shade the resolver picks for a state, and how the caller's intensity, shift and
 * status colours change the pick. The cases of the table compare token and colour together, taking
 * the expected colour from the same generated family; a separate case covers an alias.
 */
import type { InteractionQuery } from '../types.ts';
import { paletteGenerator } from './colors.ts';
import { elementInteractionFactory } from './interaction.ts';
import type { ColorPalette } from '../tokens.ts';

const family = paletteGenerator({
  50: '10',
  60: '20',
  70: '40',
  80: '60',
  90: '80',
  100: '100',
  200: '200',
  300: '400',
  400: '600',
  500: '800',
})('#D1005D');
/**
 * The numbers are steps from shade 100: hover leads to 200, pressed to 300 and focused to 400.
 */
const resolve = elementInteractionFactory(
  { global: { color_02: family } as ColorPalette, alias: { 'color-brand-200': '#123456' } as never },
  { default: 0, hover: 1, pressed: 2, selected: 2, selectedHover: 1, selectedPressed: 2, disabled: 0, focused: 3 },
);

// Hover is step 1, so a shift of -3 gives -2, two places before 100, which is 80. Steps past
// either end stop at 50 or 500.
test.each<[string, InteractionQuery, string]>([
  ['at rest', { baseColor: 'color_02' }, 'color_02.100'],
  ['each state is darker', { baseColor: 'color_02', status: 'focused' }, 'color_02.400'],
  ['a shade only names the hue', { baseColor: 'color_02.50', status: 'hover' }, 'color_02.200'],
  ['a caller moves one state', { baseColor: 'color_02', status: 'hover', intensity: { hover: 3 } }, 'color_02.400'],
  ['a shift moves all states', { baseColor: 'color_02', status: 'hover', shift: 1 }, 'color_02.300'],
  ['a shift back leads into the tints', { baseColor: 'color_02', status: 'hover', shift: -3 }, 'color_02.80'],
  ['a shift stops at the lightest', { baseColor: 'color_02', shift: -7 }, 'color_02.50'],
  ['a shift stops at the darkest', { baseColor: 'color_02', status: 'focused', shift: 2 }, 'color_02.500'],
  [
    "a caller's colour stands as it is",
    { baseColor: 'color_02', status: 'hover', statusColorMap: { hover: 'color_02.60' } },
    'color_02.60',
  ],
])('%s', (_, query, token) => {
  const shade = Number(token.split('.')[1]) as keyof typeof family;
  expect(resolve(query)).toEqual({ token, color: family[shade] });
});

// Pressed would be two steps darker, but an alias is no key of the global palette, so no step is
// taken.
test('an alias keeps its colour in every state', () => {
  expect(resolve({ baseColor: 'color-brand-200', status: 'pressed' })).toEqual({ token: 'color-brand-200', color: '#123456' });
});
