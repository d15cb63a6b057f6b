export { ChipsCarouselV1, type ChipsCarouselV1Props } from './ChipsCarouselV1.tsx';
