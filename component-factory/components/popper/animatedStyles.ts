import type { SpringValue } from '@component-factory/base';
import { type Placement, remapToBaseBoundaries, type Side, type Size } from './geometry.ts';
import type { AnimationPreset, PopupStyles } from './types.ts';

type Transform = PopupStyles['transform'];

/** From its anchor's side to its place. */
export const translateInterpolation = (value: SpringValue, placement: Placement, { width, height }: Size): Transform => {
  const aside = (placement.endsWith('Start') && -width / 4) || (placement.endsWith('End') && width / 4) || 0;
  const starts: Record<Side, { x: number; y: number }> = {
    top: { x: aside, y: height / 2 },
    bottom: { x: aside, y: -height / 2 },
    left: { x: width / 2, y: aside },
    right: { x: -width / 2, y: aside },
  };
  const { x, y } = starts[remapToBaseBoundaries(placement)];
  return [{ translateY: value.to([0, 1], [y, 0], 'clamp') }, { translateX: value.to([0, 1], [x, 0], 'clamp') }];
};

type Appearance = { value: SpringValue; placement: Placement; size: Size; preset: AnimationPreset; isShown: boolean };

/** How a popup looks on its way between hidden, 0, and shown, 1. */
export const animatedStyles = ({ value, placement, size, preset, isShown }: Appearance): PopupStyles => {
  if (preset === 'off') return { opacity: value, transform: [] };
  if (preset === 'opacity') return { opacity: value.to([0, 0.5, 1], [0, 0.2, 1], 'clamp'), transform: [] };
  const scale: Transform = preset === 'translate' ? [] : [{ scale: value.to([0, 1], [0.5, 1], 'clamp') }];
  const glide = preset === 'scale' ? [] : translateInterpolation(value, placement, size);
  // It fades faster than it came.
  const opacity = isShown ? value.to([0, 0.5, 1], [0, 0.3, 1], 'clamp') : value.to([0, 1], [0, 1], 'clamp');
  return { opacity, transform: [...scale, ...glide] };
};
