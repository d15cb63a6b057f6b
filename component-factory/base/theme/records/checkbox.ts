/*
 * Expands a few colour tones into a full lookup table for two-state controls, and builds the
 * checkbox theme on top of it. The table is read by checked or unchecked, then surface, then
 * state. Callers of controlTable decide how a chosen control uses its tone, while the unchecked
 * half follows one fixed rule.
 */
import type { SxRecord } from '#styles/types.ts';
import { SizeGenerator } from '../blocks/sizes.ts';
import type { ColorValue, ElementSizeEntry, ElementSizeKey } from '../tokens.ts';

export type ControlState = 'enabled' | 'hovered' | 'disabled' | 'error';
export type ControlSurface = 'onDefault' | 'onInverse';
type ControlColors = { bg: ColorValue; borderColor: ColorValue; color: ColorValue };
export type ControlTable = Record<'checked' | 'unchecked', Record<ControlSurface, Record<ControlState, ControlColors>>>;

export type CheckboxRecord = {
  colors: ControlTable;
  sizes: Record<ElementSizeKey, { container: SxRecord; marker: { size: number } }>;
  /** Of a whole change, in milliseconds. */
  animationDuration: number;
};

/** On one surface: the fill of an empty control, and in each state its outline and the colour of a chosen one. */
export type ControlTones = { empty: ColorValue } & Record<ControlState, { outline: ColorValue; chosen: ColorValue }>;

/**
 * Has to list every ControlState: the cast on Object.fromEntries below hides a missing one from
 * the compiler, and its colours would be undefined at run time.
 */
const STATES = ['enabled', 'hovered', 'disabled', 'error'] as const;

export const controlTable = (
  surfaces: Record<ControlSurface, ControlTones>,
  chosenColors: (chosen: ColorValue, empty: ColorValue) => ControlColors,
): ControlTable => {
  // Runs one colour rule over both surfaces and all four states, so the checked and unchecked
  // halves cannot differ in shape.
  const onSurfaces = (colors: (tones: ControlTones, state: ControlState) => ControlColors) => {
    const inStates = (tones: ControlTones) =>
      Object.fromEntries(STATES.map((state) => [state, colors(tones, state)])) as Record<ControlState, ControlColors>;
    return { onDefault: inStates(surfaces.onDefault), onInverse: inStates(surfaces.onInverse) };
  };
  // An unchecked control gives its mark the same colour as its fill, so the mark does not show
  // even if it is rendered.
  return {
    checked: onSurfaces((tones, state) => chosenColors(tones[state].chosen, tones.empty)),
    unchecked: onSurfaces((tones, state) => ({ bg: tones.empty, borderColor: tones[state].outline, color: tones.empty })),
  };
};

/**
 * Both measures scale with the container and are rounded to whole numbers: a container of 24 gives
 * a corner of 5 (from 4.8) and a marker of 17 (from 16.8).
 */
export const checkboxTheme = (
  surfaces: Record<ControlSurface, ControlTones>,
  sizes: Readonly<Record<ElementSizeKey, ElementSizeEntry>>,
): CheckboxRecord => ({
  colors: controlTable(surfaces, (chosen, empty) => ({ bg: chosen, borderColor: chosen, color: empty })),
  sizes: SizeGenerator(sizes).generate(({ container }) => ({
    container: { br: Math.round(container / 5) },
    marker: { size: Math.round(container * 0.7) },
  })),
  animationDuration: 240,
});
