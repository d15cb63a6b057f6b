/*
 * Checks the container styles that the round button generator yields for chosen surfaces, looks
 * and states. Each row gives the expected fill, border colour and shadow, and the test rebuilds
 * the full style object from them.
 */
import { tokens } from '#tokens/index.ts';
import { generateRoundButtonTheme } from './roundButton.ts';

const { color_01: neutral, color_02: brand } = tokens.palette;
const shadow = { boxShadow: '0px 2px 4px 0px rgba(0, 0, 0, 0.2)', elevation: 3 };
const noShadow = { boxShadow: 'none', elevation: 0 };
const theme = generateRoundButtonTheme({ shadow });

// An undefined border stands for borderWidth 0, and an empty shadow object means that no shadow
// keys may be present, as toEqual would report extra ones.
it.each([
  ['a raised outlined button is filled', theme.light.shadow['secondary-100']?.default, neutral[60], brand[100], shadow],
  ['a flat outlined button stays see-through', theme.light.flat['secondary-100']?.pressed, 'transparent', brand[300], noShadow],
  ['a dark surface gives its own fill', theme.dark.shadow['secondary-100']?.disabled, neutral[400], neutral[90], shadow],
  ['a filled button off has a border of its colour', theme.light.flat['primary-100']?.disabled, neutral[80], neutral[80], {}],
  ['a pressed button lies flat', theme.light.shadow['primary-100']?.pressed, brand[300], undefined, noShadow],
])('%s', (_name, state, backgroundColor, border, shadowStyles) => {
  const line = border ? { border: `2px solid ${border}` } : { borderWidth: 0 };
  expect(state?.container.styles).toEqual({ backgroundColor, ...line, ...shadowStyles });
});
