import { Circle, G, Line, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

const INK = '#2E3641';
const LIGHT = '#E9EAF2';

/** A picture that didn't come. */
const HubError = ({ fill = INK, ...props }: SvgProps) => (
  <Svg width={120} height={80} viewBox="0 0 120 80" {...props}>
    <Rect width={120} height={80} rx={8} fill={LIGHT} />
    <G fill="none" stroke={fill} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
      <Rect x={38} y={22} width={44} height={36} rx={4} />
      <Circle cx={51} cy={34} r={4} />
      <Path d="M39 53l12-10 8 7 10-12 12 13" />
      <Line x1={32} y1={64} x2={88} y2={16} />
    </G>
  </Svg>
);

const Chevron = ({ fill = INK, d, ...props }: SvgProps & { d: string }) => (
  <Svg width={24} height={24} viewBox="0 0 24 24" {...props}>
    <Path d={d} fill="none" stroke={fill} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

/** A page that is being read to its end. */
const DocumentRead = ({ fill = '#FFFFFF', ...props }: SvgProps) => (
  <Svg width={96} height={96} viewBox="0 0 96 96" {...props}>
    <G fill="none" stroke={fill} strokeWidth={3} strokeLinecap="round" strokeLinejoin="round">
      <Path d="M56 10H26a6 6 0 0 0-6 6v64a6 6 0 0 0 6 6h44a6 6 0 0 0 6-6V30z" />
      <Path d="M56 10v20h20M34 44h28M34 56h28" />
      <Path d="M40 70l6 6 12-12" />
    </G>
  </Svg>
);

/** A lock amid the dots of a code. */
const Lock = ({ fill = INK, ...props }: SvgProps) => (
  <Svg width={180} height={88} viewBox="0 0 180 88" {...props}>
    <Rect x={8} y={28} width={164} height={36} rx={18} fill={LIGHT} />
    {[28, 48, 132, 152].map((x) => (
      <Circle key={x} cx={x} cy={46} r={4} fill={fill} />
    ))}
    <Path d="M78 40V28a12 12 0 0 1 24 0v12" fill="none" stroke={fill} strokeWidth={5} />
    <Rect x={68} y={38} width={44} height={36} rx={6} fill={fill} />
    <Circle cx={90} cy={54} r={4} fill="#FFFFFF" />
    <Line x1={90} y1={56} x2={90} y2={63} stroke="#FFFFFF" strokeWidth={3} strokeLinecap="round" />
  </Svg>
);

/** The kit's own drawings. */
export const Images = {
  HubError,
  Expand: (props: SvgProps) => <Chevron d="M6 9l6 6 6-6" {...props} />,
  Expanded: (props: SvgProps) => <Chevron d="M6 15l6-6 6 6" {...props} />,
  DocumentRead,
  Lock,
};
