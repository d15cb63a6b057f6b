import { ReanimatedCarousel } from '@vantor/core/widgets/animated-carousel';
import type { CategoryTable } from '#records/types.ts';
import { ItemImageCarouselItem } from './ItemImageCarouselItem.tsx';
import type { GoalPicture } from './useUploadGoalImage.ts';

interface ItemImageCarouselProps {
  categories: CategoryTable;
  /** The one in front. */
  categoryId: string;
  picture: GoalPicture;
  onChangeIdSelected: (id: string) => void;
}

const CARD = { width: 250, height: 200 };
const NEIGHBOURS = { scale: [0.85, 1, 0.85], opacity: [0.3, 1, 0.3] } as const;

/** The categories as cards to swipe through, each with its picture. */
export const ItemImageCarousel = ({ categories: { ids, data }, categoryId, picture, onChangeIdSelected }: ItemImageCarouselProps) => (
  <ReanimatedCarousel
    loop
    scrollEnabled={!picture.isLoading} // the category in front stays there while it gets a photo
    data={ids}
    selectedIndex={ids.indexOf(categoryId)}
    itemDimensions={CARD}
    interpolators={NEIGHBOURS}
    onChange={(index) => {
      const id = ids[index];
      if (id !== undefined && id !== categoryId) onChangeIdSelected(id);
    }}
  >
    {(id) => (
      <ItemImageCarouselItem
        name={data[id]?.name ?? ''}
        image={picture.getImage(id)}
        isLoading={picture.sentCategoryId === id}
        showButtonCamera={id === categoryId}
        handlePress={picture.handlePress}
      />
    )}
  </ReanimatedCarousel>
);
