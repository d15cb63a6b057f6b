export { Lottie, type LottieProps } from './Lottie.tsx';
export { LottieConstants } from './LottieConstants.ts';
