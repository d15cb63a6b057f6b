/*
 * Checks single colours of the icon button theme, one table row per colour, covering both the
 * local override and values from the shared builder.
 */
import { tokens } from '#tokens/index.ts';
import { IconButtonTheme } from './iconButton.ts';

const { color_01: neutral, color_02: brand } = tokens.palette;
const { iconProps, innerContainerProps, outerContainerProps } = IconButtonTheme.appearance;

// The colours are read while the table is built, so a missing state fails before any case runs.
// The ring row compares two theme values with each other and holds for any shade as long as they
// match.
it.each([
  ['primary glyph on a light surface', iconProps.light.hover['primary-500'].fill, neutral[500]],
  ['primary glyph on a dark surface', iconProps.dark.hover['primary-500'].fill, neutral[90]],
  ['selected glyph on a light surface', iconProps.light.selected['primary-300'].fill, neutral[200]],
  ['selected glyph on a dark surface', iconProps.dark.selected['primary-300'].fill, neutral[90]],
  ['glyph in its ring', iconProps.light.selected['secondary-300'].fill, innerContainerProps.selected['secondary-300'].borderColor],
  ['glyph on a disc', iconProps.light.default['tertiary-500'].fill, neutral[400]],
  ['disc', innerContainerProps.hover['tertiary-100'].backgroundColor, brand[200]],
  ['halo behind a white ring', outerContainerProps.dark.hover['secondary-500'].backgroundColor, neutral[90]],
])('%s', (_name, color, expected) => {
  expect(color).toBe(expected);
});
