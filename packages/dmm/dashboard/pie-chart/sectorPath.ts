const WHOLE = 2 * Math.PI - 1e-6;

const at = (angle: number, radius: number) => {
  'worklet';
  return `${radius * Math.sin(angle)} ${-radius * Math.cos(angle)}`;
};

/** Two arcs, since one can't go all around. */
const rim = (from: number, to: number, radius: number) => {
  'worklet';
  const arc = `A${radius} ${radius} 0 0 ${from < to ? 1 : 0} `;
  return `${at(from, radius)}${arc}${at((from + to) / 2, radius)}${arc}${at(to, radius)}`;
};

/** The path of a slice around the origin, from one angle to another and from one radius to another. */
export const sectorPath = (start: number, end: number, outer: number, inner: number): string => {
  'worklet';
  const isWhole = end - start >= WHOLE;
  const edge = `M${rim(start, end, outer)}`;
  if (inner > 0) return `${edge}${isWhole ? 'ZM' : 'L'}${rim(end, start, inner)}Z`;
  return isWhole ? `${edge}Z` : `${edge}L0 0Z`;
};
