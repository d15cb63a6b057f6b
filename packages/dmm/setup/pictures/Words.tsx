import { useTypography } from '@component-factory/base';
import { Text } from 'react-native-svg';
import { aurelle } from '#components/animations/shapes.ts';

interface WordsProps {
  at: readonly [x: number, y: number];
  size?: number;
  isBold?: boolean;
  color?: string;
  anchor?: 'start' | 'middle' | 'end';
  children: string;
}

/** A text within a picture. */
export const Words = ({ at: [x, y], size = 10, isBold = false, color = aurelle.ink, anchor = 'start', children }: WordsProps) => {
  const { fontFamily, fontWeight } = useTypography({ fontWeight: isBold ? 'semiStrong' : 'base' });
  return (
    <Text x={x} y={y} fontFamily={fontFamily} fontWeight={fontWeight} fontSize={size} fill={color} textAnchor={anchor}>
      {children}
    </Text>
  );
};
