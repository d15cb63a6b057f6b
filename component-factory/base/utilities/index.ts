/** The tools of the design system that draw nothing, gathered from their folders. */
export * from '#currency/index.ts';
export { dateIsGreater, sameDate, useDayJsLocaleInit, useMonth } from '#dates/index.ts';
export {
  bodyScroll,
  useDrag,
  useEventListener,
  useGestures,
  useInteraction,
  useKeyPress,
  useOnDestroyObservable,
  usePressOutside,
  useScrollPosition,
  useSwipe,
  useTap,
} from '#interaction/index.ts';
export { useCircularProgressBarController, useSpringPopup, useTransitionPhase } from '#motion/index.ts';
export { useResponsiveProp, useResponsiveSxStyles, useSxColors, useSxStyles } from '#styles/index.ts';
export {
  Conditional,
  createRubberband,
  generateGuid,
  If,
  memoize,
  or,
  Render,
  ScrollPosition,
  snapPoint,
  supportsDynamicViewHeight,
  useComponentIsMounted,
  useCountdown,
} from '#tools/index.ts';
export * from 'react-native-safe-area-context';
