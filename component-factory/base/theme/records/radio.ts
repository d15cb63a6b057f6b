/*
 * Builds a radio's look on top of the checkbox's colour table and types, adding a spring
 * animation.
 */
import type { SpringConfig } from '#motion/types.ts';
import { SizeGenerator } from '../blocks/sizes.ts';
import type { ElementSizeEntry, ElementSizeKey } from '../tokens.ts';
import { type CheckboxRecord, type ControlSurface, type ControlTones, controlTable } from './checkbox.ts';

export type RadioRecord = Pick<CheckboxRecord, 'colors' | 'sizes'> & { animation: SpringConfig };

/**
 * The chosen tone colours both border and mark, over the empty tone as background. The marker is
 * half the container, rounded to a whole number: 24 gives 12, and 25 gives 13.
 */
export const radioTheme = (
  surfaces: Record<ControlSurface, ControlTones>,
  sizes: Readonly<Record<ElementSizeKey, ElementSizeEntry>>,
): RadioRecord => ({
  colors: controlTable(surfaces, (chosen, empty) => ({ bg: empty, borderColor: chosen, color: chosen })),
  sizes: SizeGenerator(sizes).generate(({ container }) => ({
    container: { borderWidth: 1.5 },
    marker: { size: Math.round(container / 2) },
  })),
  animation: { tension: 300, friction: 30, clamp: true },
});
