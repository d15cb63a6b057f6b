import { minBy } from 'es-toolkit';

const SHORTEST_REACH = 200;

/** Lets a value pass the ends of a range only part of the way, less and less the further it is pulled. */
export function createRubberband(range: readonly [number, number], elasticity = 0.15) {
  const [lower, upper] = [Math.min(...range), Math.max(...range)];
  const reach = Math.max(upper - lower, SHORTEST_REACH);
  const stretch = (distance: number) => {
    'worklet';
    return (distance * reach * elasticity) / (reach + elasticity * distance);
  };

  return (value: number): number => {
    'worklet';
    if (value < lower) return lower - stretch(lower - value);
    return value > upper ? upper + stretch(value - upper) : value;
  };
}

/** The point to settle at for something let go at a position; the velocity is how far it would still go. */
export const snapPoint = (position: number, velocity: number, points: readonly number[]): number =>
  minBy(points, (point) => Math.abs(position + velocity - point)) ?? position;
