import { Box, type ColorValue, type IconForm, type TypographyAppearance, useScreenDimensions } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Plus } from '@component-factory/icons/aurelle';
import { LPlus } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { getIsOffPersonalizedCategories } from '#state/categories/selectors.ts';
import { CategoryTypeModal } from './CategoryTypeModal.tsx';
import { getCellWidth } from './getCellWidth.ts';
import { useCreateCustomCategory } from './useCreateCustomCategory.ts';

interface CustomCategoriesIconCreateProps {
  /** A customer who has as many as they can have is led to them. */
  shouldNavigateToEditCustomCategories?: boolean;
}

interface Look {
  appearance: TypographyAppearance;
  icon: { source: IconForm; svgProps: { fill: ColorValue; height: number; width: number } };
  circle: ColorValue;
}

const useLook = createLook<Look>({
  tvq: {
    appearance: 'microcopy-100-02',
    icon: { source: Plus.Outline, svgProps: { fill: 'color_01.50', height: 28, width: 28 } },
    circle: 'color_02.100',
  },
  qx: {
    appearance: 'microcopy-100-01',
    icon: { source: LPlus.Outline, svgProps: { fill: 'color_01.500', height: 24, width: 24 } },
    circle: 'color_01.70',
  },
});

/** The last cell of a grid of categories: creates one. */
export const CustomCategoriesIconCreate = (props: CustomCategoriesIconCreateProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const { width } = useScreenDimensions();
  const isOff = useSelector(getIsOffPersonalizedCategories);
  const { handleCreate, showCategoryTypeModal, setShowCategoryTypeModal } = useCreateCustomCategory({
    ...props,
    onShown: DmmFirebaseScreenEventsCreators.createCategory,
  });
  if (isOff) return null;
  return (
    <Box styles={{ width: getCellWidth(width), flexDirection: 'column' }} sx={{ p: 's3', mb: 's8' }}>
      <Box
        onPress={handleCreate}
        accessibility={{ accessibilityRole: 'button' }}
        styles={{ flexDirection: 'column', alignItems: 'center' }}
        sx={{ gap: 's4' }}
      >
        <RoundIcon size="large" color={look.circle} icon={look.icon} />
        <Typography appearance={look.appearance} lineHeight="mediumTight" textAlign="center">
          {t('DMM.categorization.customCategorization.iconCreate')}
        </Typography>
      </Box>
      <CategoryTypeModal showCategoryTypeModal={showCategoryTypeModal} onShowCategoryTypeModal={setShowCategoryTypeModal} />
    </Box>
  );
};
