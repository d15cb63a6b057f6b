export { type CarouselHandle, Context as CarouselContext } from '#slide-engine/index.ts';
export { AccountsCarousel, type AccountsCarouselProps } from './AccountsCarousel.tsx';
export { Carousel, type CarouselProps } from './Carousel.tsx';
