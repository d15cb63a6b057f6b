export { Context } from './dataContext.ts';
export { ReactSlipAndSlide } from './ReactSlipAndSlide.tsx';
export type { CarouselHandle, CarouselState, ReactSlipAndSlideProps } from './types.ts';
