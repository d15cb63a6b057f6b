import { type AnimatedValue, createAnimated } from '@component-factory/base';
import { StyleSheet } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

const AnimatedCircle = createAnimated(Circle);

type RingProps = {
  size: number;
  thickness: number;
  center: number;
  radius: number;
  circumference: number;
  color: string;
  backgroundColor: string;
  lineCap: 'round' | 'butt' | 'square';
  strokeDashoffset: AnimatedValue;
};

const styles = StyleSheet.create({ fromTop: { position: 'absolute', transform: [{ rotate: '-90deg' }] } });

/** A circle that is drawn open over its track, clockwise from the top. */
export const Ring = ({ size, thickness, center, radius, circumference, color, backgroundColor, lineCap, strokeDashoffset }: RingProps) => {
  const circle = { cx: center, cy: center, r: radius, fill: 'none', strokeWidth: thickness, strokeLinecap: lineCap };
  return (
    <Svg width={size} height={size} style={styles.fromTop}>
      <Circle {...circle} stroke={backgroundColor} />
      <AnimatedCircle {...circle} stroke={color} strokeDasharray={circumference} strokeDashoffset={strokeDashoffset} />
    </Svg>
  );
};
