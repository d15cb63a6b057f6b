import { Box, Image, type ImageSource, type SxRecord } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { VaultCategory } from '#records/types.ts';
import { OtherGoals } from './OtherGoals.tsx';

interface ImageCategoryItemProps {
  index: number;
  category: Omit<VaultCategory, 'image'> & { image: ImageSource };
  /** How many categories there are. */
  sizeCategories: number;
  onPress: (id: string) => void;
}

interface CoreProps extends ImageCategoryItemProps {
  imageLook?: SxRecord;
  margins?: SxRecord;
}

const SIDE = 88;

const ImageCategoryItemCore = ({ index, category: { id, image, name }, onPress, imageLook, margins }: CoreProps) => (
  <Box
    testID={`nestra-categories-image${index}`}
    onPress={() => onPress(id)}
    accessibility={{ accessibilityRole: 'button', accessibilityLabel: name }}
    styles={{ flexDirection: 'column', alignItems: 'center', width: SIDE }}
    sx={{ mh: 's6', mv: 's5', gap: 's3', ...margins }}
  >
    <Box styles={{ overflow: 'hidden' }} sx={{ w: SIDE, h: SIDE, br: 'xxxSmall', bg: 'color_01.80', ...imageLook }}>
      <Image source={image} resizeMode="cover" />
    </Box>
    <Typography appearance="microcopy-100-02" textAlign="center">
      {name}
    </Typography>
  </Box>
);

const CIRCLE: SxRecord = { w: 80, h: 80, br: 90 };

/** The last of the usual categories stands for all other goals. */
const ImageCategoryItemQx = ({ category, sizeCategories, ...props }: ImageCategoryItemProps) => (
  <ImageCategoryItemCore
    {...props}
    sizeCategories={sizeCategories}
    category={category.id === String(sizeCategories) ? { ...category, image: OtherGoals } : category}
    imageLook={CIRCLE}
    margins={{ mv: 's7' }}
  />
);

/** A category to choose. */
export const ImageCategoryItem = withMultiApp<ImageCategoryItemProps>({ tvq: ImageCategoryItemCore, qx: ImageCategoryItemQx });
