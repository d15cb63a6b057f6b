import { BARS_HEIGHT } from './BarAreaChartConstants.ts';

interface Marker {
  left: number;
  width: number;
  height: number;
  radius: number;
}

const round = (value: number) => Math.round(value * 100) / 100;

/** A bar with round shoulders, on the foot line. */
export const markerPath = ({ left, width, height, radius }: Marker): string => {
  if (height === 0) return '';
  const r = round(height < radius ? height / 2 : Math.min(radius, width / 2));
  const [shaft, top] = [round(height - r), round(width - 2 * r)];
  return `M${round(left)} ${BARS_HEIGHT}v${-shaft}a${r} ${r} 0 0 1 ${r} ${-r}h${top}a${r} ${r} 0 0 1 ${r} ${r}v${shaft}z`;
};
