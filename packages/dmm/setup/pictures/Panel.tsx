import type { ReactNode } from 'react';
import { G, Rect } from 'react-native-svg';
import { aurelle } from '#components/animations/shapes.ts';

interface PanelProps {
  at: readonly [x: number, y: number];
  width: number;
  height: number;
  /** It floats above what lies behind. */
  isRaised?: boolean;
  children?: ReactNode;
}

/** How far each layer of the shadow reaches. */
const SHADOW = [8, 5, 2];

/** A white card; its content is placed from its corner. */
export const Panel = ({ at: [x, y], width, height, isRaised = false, children }: PanelProps) => (
  <G x={x} y={y}>
    {isRaised &&
      SHADOW.map((reach) => (
        <Rect
          key={reach}
          x={-reach}
          y={4 - reach}
          width={width + 2 * reach}
          height={height + 2 * reach}
          rx={12 + reach}
          fill={aurelle.ink}
          fillOpacity={0.03}
        />
      ))}
    <Rect width={width} height={height} rx={12} fill={aurelle.white} stroke="#E7EAEE" strokeWidth={isRaised ? 0 : 1} />
    {children}
  </G>
);
