import { Circle, Path, Rect, Svg, type SvgProps } from 'react-native-svg';

/** The second brand's assistant. */
export const AssistantAvatar = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" {...props}>
    <Circle cx={16} cy={16} r={16} fill="#00797E" />
    <Path d="M16 7V4" stroke="#F2B544" strokeWidth={2} strokeLinecap="round" />
    <Circle cx={16} cy={4.5} r={1.8} fill="#F2B544" />
    <Rect x={7} y={8} width={18} height={14} rx={6} fill="#FFFFFF" />
    <Path d="M12.5 14v1M19.5 14v1" stroke="#0B4F5A" strokeWidth={2.4} strokeLinecap="round" />
    <Path d="M13.5 18.5a3.5 2.4 0 0 0 5 0" fill="none" stroke="#0B4F5A" strokeWidth={1.4} strokeLinecap="round" />
  </Svg>
);

/** The first brand's assistant: somebody who speaks. */
export const AssistantDrawing = (props: SvgProps) => (
  <Svg width="100%" height="100%" viewBox="0 0 96 96" {...props}>
    <Circle cx={48} cy={48} r={46} fill="#FBE5EF" />
    <Path d="M24 30h48a9 9 0 0 1 9 9v22a9 9 0 0 1-9 9H46L32 82V70h-8a9 9 0 0 1-9-9V39a9 9 0 0 1 9-9z" fill="#D1005D" />
    <Path d="M37 44v5M59 44v5" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" />
    <Path d="M39 57a11 7 0 0 0 18 0" fill="none" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" />
    <Path d="M76 12l2.6 6.4L85 21l-6.4 2.6L76 30l-2.6-6.4L67 21l6.4-2.6z" fill="#F3D957" />
  </Svg>
);

const terms = (paper: string, brand: string, lines: string) => (props: SvgProps) => (
  <Svg width={64} height={64} viewBox="0 0 64 64" {...props}>
    <Circle cx={32} cy={32} r={32} fill={paper} />
    <Path d="M20 13h18l9 9v26a4 4 0 0 1-4 4H20a4 4 0 0 1-4-4V17a4 4 0 0 1 4-4z" fill="#FFFFFF" stroke={brand} strokeWidth={2} />
    <Path d="M38 13v9h9" fill="none" stroke={brand} strokeWidth={2} strokeLinejoin="round" />
    <Path d="M22 28h18M22 34h18M22 40h9" stroke={lines} strokeWidth={2} strokeLinecap="round" />
    <Circle cx={45} cy={45} r={9} fill={brand} />
    <Path d="M41 45l3 3 5-6" fill="none" stroke="#FFFFFF" strokeWidth={2.2} strokeLinecap="round" strokeLinejoin="round" />
  </Svg>
);

/** A document with a tick. */
export const TermsDrawing = terms('#FBE5EF', '#D1005D', '#C3CAD4');
export const TermsDrawingQx = terms('#E0F0F0', '#00797E', '#BFCBCE');
