/*
 * Checks glyphs made by `createIcon` through what reaches the native SVG elements. `draw` renders
 * an icon inside the theme provider and gathers its size, path and colours into one plain object,
 * which the tests compare with the theme's values. The last test looks only at how glyphs are
 * recognised and renders nothing.
 */
import { render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { processColor, StyleSheet, type ViewStyle } from 'react-native';
import { TestProvider } from '#theme/TestProvider.tsx';
import { testTheme } from '#theme/testTheme.ts';
import { UIComposerContext } from '#theme/contrast/index.ts';
import { createIcon, isIconComponent } from './createIcon.tsx';

/**
 * The path data are mere markers: M1 in the result means that the fill version was drawn, M2 the
 * outline.
 */
const Both = createIcon('ArrowDown', 24, { fill: 'M1', outline: 'M2' });
/**
 * A glyph with a fill version only, for the fallback.
 */
const Solid = createIcon('Bell', 24, { fill: 'M3', outline: '' });
const { elementSize, colorPalette } = testTheme;

async function draw(icon: ReactElement) {
  await render(icon, { wrapper: TestProvider });
  // Icons without a label are hidden from accessibility, and the query would skip them without
  // this option.
  const view = screen.getByTestId(/^cf-icon/, { includeHiddenElements: true });
  const [path] = view.queryAll((element) => element.type === 'RNSVGPath');
  // The native path holds a colour as a number in `payload`, which is why the expected colours go
  // through `processColor`.
  const colorOf = (name: string) => (path?.props[name] as { payload: number } | undefined)?.payload;
  return {
    size: StyleSheet.flatten<ViewStyle>(view.props.style as ViewStyle)?.width,
    path: path?.props.d as string,
    fill: colorOf('fill'),
    stroke: colorOf('stroke'),
    strokeWidth: path?.props.strokeWidth as number,
  };
}

let warn: jest.SpyInstance;
beforeEach(() => {
  // Silences the warnings and records them, afresh for each test, so that one test's warnings
  // can't count in another.
  warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);
});
afterEach(() => warn.mockRestore());

test('a glyph draws the version asked for, each form its own', async () => {
  expect((await draw(<Both />)).path).toBe('M1');
  expect((await draw(<Both version="outline" />)).path).toBe('M2');
  // A forced form wins over the `version` property, because it sets its own version after the
  // given properties.
  expect((await draw(<Both.Outline version="fill" />)).path).toBe('M2');
  expect(warn).not.toHaveBeenCalled();
});

test('a missing version is replaced by the other, with a warning', async () => {
  expect((await draw(<Solid.Outline weight={2} />)).path).toBe('M3');
  expect(warn).toHaveBeenCalledWith("CF: Icon Bell doesn't have a outline version.");
  // `Versions` tells beforehand what a glyph can draw, so a caller can avoid the fallback and its
  // warning.
  expect(Solid.Versions).toEqual({ fill: true, outline: false });
});

test('a preset gives way to the properties of the use', async () => {
  const Preset = Both.Factory({ size: 'small', fill: 'color_02.100', version: 'outline' });
  // An explicit undefined must not hide the preset: the size stays small, and the outline of the
  // preset is drawn.
  expect(await draw(<Preset size={undefined} />)).toMatchObject({ size: elementSize.small.container, path: 'M2' });
  expect(await draw(<Preset size={30} fill="#ff0000" />)).toMatchObject({ size: 30, fill: processColor('#ff0000') });
});

test('only outlines have a stroke; a negative weight strokes in white', async () => {
  // The sign only picks the colour; the width is the absolute value, here 2.
  expect(await draw(<Both.Outline weight={-2} />)).toMatchObject({ strokeWidth: 2, stroke: processColor('#ffffff') });
  // The fill form ignores the weight altogether.
  expect((await draw(<Both.Fill weight={2} />)).stroke).toBeUndefined();
});

test('alone an icon is of medium size, in a composed element as that has it', async () => {
  const compose = (icon: ReactElement) => (
    <UIComposerContext value={{ size: 'large', dynamicForegroundColor: '#00ff00' }}>{icon}</UIComposerContext>
  );
  expect(await draw(<Both />)).toMatchObject({ size: elementSize.medium.container, fill: processColor(colorPalette.color_01[400]) });
  // The surrounding element's colour wins over the icon's own `fill`, and its large size gives the
  // content side instead of the container side used alone.
  expect(await draw(compose(<Both fill="color_02.100" />))).toMatchObject({
    size: elementSize.large.content,
    fill: processColor('#00ff00'),
  });
  expect((await draw(compose(<Both subContent />))).size).toBe(elementSize.large.subContent);
  // An explicit size is the one thing that the surrounding element doesn't override.
  expect((await draw(compose(<Both size={10} />))).size).toBe(10);
});

test('glyphs are recognised without being called', () => {
  const called = jest.fn(() => <Both />);
  // Presets and forced forms are functions of their own, so each has to be registered, not just
  // the main glyph.
  expect([Both, Both.Fill, Both.Outline, Both.Factory({})].map(isIconComponent)).toEqual([true, true, true, true]);
  // An ordinary component that would render a glyph isn't one itself, and values that aren't
  // functions are refused without an error.
  expect([called, 'Bell', 1, { uri: '' }, undefined].some(isIconComponent)).toBe(false);
  expect(called).not.toHaveBeenCalled();
});
