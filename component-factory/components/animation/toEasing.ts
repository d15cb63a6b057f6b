import { Easing } from 'react-native-reanimated';

/** A speed curve as the themes write it. */
export type AnimationEasing =
  | { easingType: 'linear' | 'ease' | 'quad' | 'cubic' | 'sin' | 'circle' | 'exp' | 'bounce' }
  /** The exponent, the bounciness or the overshoot. */
  | { easingType: 'poly' | 'elastic' | 'back'; value: number }
  | { easingType: 'bezier'; value: { x1: number; y1: number; x2: number; y2: number } };

/** The curve as a worklet, for the `easing` of a timed run. */
export const toEasing = (easing: AnimationEasing = { easingType: 'ease' }): ((progress: number) => number) => {
  switch (easing.easingType) {
    case 'bezier': {
      const { x1, y1, x2, y2 } = easing.value;
      return Easing.bezierFn(x1, y1, x2, y2);
    }
    case 'poly':
    case 'elastic':
    case 'back':
      return Easing[easing.easingType](easing.value);
    case 'linear':
    case 'quad':
    case 'cubic':
    case 'sin':
    case 'circle':
    case 'exp':
    case 'bounce':
      return Easing[easing.easingType];
    default:
      return Easing.ease;
  }
};
