import type { ReactNode } from 'react';
import { G, Rect } from 'react-native-svg';
import { aurelle } from '#components/animations/shapes.ts';

interface PhoneProps {
  at: readonly [x: number, y: number];
  height: number;
  children: ReactNode;
}

/** Its screen is 200 wide; the content is placed from the screen's corner. */
export const Phone = ({ at: [x, y], height, children }: PhoneProps) => (
  <G x={x} y={y}>
    <Rect x={-6} y={-6} width={212} height={height + 12} rx={28} fill={aurelle.ink} />
    <Rect width={200} height={height} rx={22} fill="#F3F4F6" />
    <Rect x={76} y={7} width={48} height={7} rx={3.5} fill={aurelle.ink} />
    {children}
  </G>
);
