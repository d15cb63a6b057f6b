export {
  CarouselWithCustomPagination,
  type CarouselWithCustomPaginationProps,
  type PagedCarouselHandle,
} from './CarouselWithCustomPagination.tsx';
export { ChipsCarousel, type ChipsCarouselProps } from './ChipsCarousel.tsx';
