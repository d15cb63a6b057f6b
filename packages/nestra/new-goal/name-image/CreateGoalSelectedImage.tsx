import { absoluteFillStyle, Box, Image } from '@component-factory/base';
import { ComposedElement, Loader } from '@component-factory/components';
import { Edit } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { ItemImageCarousel } from '#goal-picture/ItemImageCarousel.tsx';
import { useImageVault } from '#images/useImageVault.ts';

type SelectedImageProps = ComponentProps<typeof ItemImageCarousel>;

const SIDE = 152;

/** The category was chosen on the page before. */
const CreateGoalSelectedImageQx = ({ categoryId, picture: { getImage, isLoading, handlePress, sentCategoryId } }: SelectedImageProps) => {
  const { t } = useTranslation();
  const { image } = useImageVault(getImage(categoryId));
  return (
    <Box styles={{ width: SIDE, height: SIDE, alignSelf: 'center' }} sx={{ mv: 's7' }}>
      <Box styles={{ ...absoluteFillStyle, borderRadius: SIDE / 2, overflow: 'hidden' }} sx={{ bg: 'color_01.80' }}>
        <Image source={image} resizeMode="cover" />
        {sentCategoryId && <Loader containerProps={absoluteFillStyle} />}
      </Box>
      <ComposedElement
        testID="nestra-goal-photo-button"
        size="medium"
        icon={{ source: Edit.Fill, customSvgSize: 24 }}
        fill="color_01.50"
        sx={{ position: 'absolute', right: 0, bottom: 0, bg: 'color_02.100' }}
        disabled={isLoading}
        onPress={handlePress}
        accessibility={{ accessibilityLabel: t('nestra.newGoal.nameImage.photo') }}
      />
    </Box>
  );
};

/** The goal's picture, which the customer can change. */
export const CreateGoalSelectedImage = withMultiApp<SelectedImageProps>({ tvq: ItemImageCarousel, qx: CreateGoalSelectedImageQx });
