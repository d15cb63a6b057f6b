export { BoxWithHitArea } from './BoxWithHitArea.tsx';
export type { GalleryCardItem, GalleryCardOption } from './GalleryCard.tsx';
export { GalleryCardCarousel, type GalleryCardCarouselProps } from './GalleryCardCarousel.tsx';
export { PlaceholderButton } from './PlaceholderButton.tsx';
