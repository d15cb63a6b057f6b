import { Box } from '@component-factory/base';
import { GalleryCard, type GalleryCardItem } from './GalleryCard.tsx';

export type GalleryCardCarouselProps = { items: readonly GalleryCardItem[]; variant?: GalleryCardItem['variant'] };

/** Cards in a row that scrolls. */
export const GalleryCardCarousel = ({ items, variant }: GalleryCardCarouselProps) => (
  <Box scroll={{ direction: 'horizontal', showScrollBar: true }}>
    <Box sx={{ alignItems: 'flex-start', gap: 16, pl: 'nano' }}>
      {items.map((item, index) => (
        // oxlint-disable-next-line react/no-array-index-key -- a card is its place
        <GalleryCard key={index} variant={variant} {...item} />
      ))}
    </Box>
  </Box>
);
