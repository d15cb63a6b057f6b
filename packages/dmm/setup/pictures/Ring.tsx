import { Circle, G } from 'react-native-svg';

interface RingProps {
  /** Its middle. */
  at: readonly [x: number, y: number];
  radius: number;
  thickness: number;
  /** Their shares, in per cent, follow each other from the top. */
  parts: readonly { color: string; share: number }[];
}

export const Ring = ({ at: [x, y], radius, thickness, parts }: RingProps) => {
  const length = 2 * Math.PI * radius;
  const starts = parts.map((_, index) => parts.slice(0, index).reduce((sum, { share }) => sum + share, 0));
  return (
    <G x={x} y={y} rotation={-90}>
      {parts.map(({ color, share }, index) => (
        <Circle
          key={color}
          r={radius}
          fill="none"
          stroke={color}
          strokeWidth={thickness}
          strokeDasharray={[(length * share) / 100, length]}
          strokeDashoffset={(-length * (starts[index] ?? 0)) / 100}
        />
      ))}
    </G>
  );
};
