export { type GradientColor, LinearGradient, type LinearGradientProps, useLinearGradientColors } from './LinearGradient.tsx';
