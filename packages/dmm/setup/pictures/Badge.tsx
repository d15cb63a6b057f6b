import type { IconForm, PlainColor } from '@component-factory/base';
import { Circle, G } from 'react-native-svg';

export interface BadgeProps {
  /** Its middle. */
  at: readonly [x: number, y: number];
  icon: IconForm;
  color: PlainColor;
  diameter?: number;
}

/** A category's glyph on a tinted disc. */
export const Badge = ({ at: [x, y], icon: Glyph, color, diameter = 22 }: BadgeProps) => {
  const side = diameter * 0.62;
  return (
    <G x={x} y={y}>
      <Circle r={diameter / 2} fill="#FFFFFF" />
      <Circle r={diameter / 2} fill={color} fillOpacity={0.16} />
      <G x={-side / 2} y={-side / 2}>
        <Glyph size={side} fill={color} />
      </G>
    </G>
  );
};
