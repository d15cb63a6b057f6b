export type { Interpolators } from './pageAnimation.ts';
export { type CarouselHandle, ReanimatedCarousel, type ReanimatedCarouselProps } from './ReanimatedCarousel.tsx';
