import { Rect } from 'react-native-svg';

interface ShareBarProps {
  at: readonly [x: number, y: number];
  width: number;
  /** Per cent. */
  share: number;
  color: string;
}

export const ShareBar = ({ at: [x, y], width, share, color }: ShareBarProps) => (
  <>
    <Rect x={x} y={y} width={width} height={5} rx={2.5} fill="#E7EAEE" />
    <Rect x={x} y={y} width={(width * share) / 100} height={5} rx={2.5} fill={color} />
  </>
);
