import { Box, type ColorToken } from '@component-factory/base';
import { DividerLine, TextBlock, Typography } from '@component-factory/components';
import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { useCategoryIcon } from '#components/round-icon/useCategoryIcon.ts';
import { selectCategoryById, selectCustomCategoryById } from '#state/categories/selectors.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

interface DrawerCategoryInfoProps {
  categoryInfo: CategoryAggregate;
  ovalIconColor: ColorToken;
  showDividerLine: boolean;
  onPressCategoryItem?: (categoryId: string) => void;
}

const useLook = createLook({
  tvq: {
    amountSize: 'xxSmall',
    titleDescriptionProps: { appearance: 'body-100-03', sx: { ml: 's3' } },
    categoryIconSize: 'medium',
  },
  qx: {
    amountSize: 'medium',
    titleDescriptionProps: { appearance: 'body-100-01', sx: { ml: 's0' } },
    categoryIconSize: 'large',
  },
} as const);

/** A category with its amount. */
export const DrawerCategoryInfo = ({
  categoryInfo: { id, name, spentAmount = 0 },
  ovalIconColor,
  showDividerLine,
  onPressCategoryItem,
}: DrawerCategoryInfoProps) => {
  const { amountSize, titleDescriptionProps, categoryIconSize } = useLook();
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  const ownCategory = useSelector((state: DmmRootState) => selectCustomCategoryById(state, id));
  const design = useSelector((state: DmmRootState) => selectCategoryById(state, { categoryId: id })?.categoryDesign);
  const { icon } = useCategoryIcon({ category: design });
  return (
    <Box
      onPress={onPressCategoryItem && (() => onPressCategoryItem(id))}
      accessibility={onPressCategoryItem && { accessibilityRole: 'button' }}
      styles={{ flexDirection: 'column' }}
    >
      <Box styles={{ alignItems: 'center', justifyContent: 'space-between', height: spacing.s12 }} sx={{ gap: 's4' }}>
        <Box styles={{ alignItems: 'center', flexShrink: 1 }}>
          <Box styles={{ width: spacing.s5, height: spacing.s6, borderRadius: spacing.s3 }} sx={{ bg: ovalIconColor }} />
          <RoundIcon
            size={categoryIconSize}
            color="color_01.50"
            icon={{ source: ownCategory?.iconBase64 ?? icon, svgProps: { fill: 'color_01.400' } }}
          />
          <Typography {...titleDescriptionProps} numberOfLines={1} styles={{ flexShrink: 1 }}>
            {ownCategory?.name ?? name}
          </Typography>
        </Box>
        <TextBlock
          content={{
            type: 'values',
            floatValue: spentAmount,
            signed: spentAmount < 0,
            hideDecimal: Number.isInteger(spentAmount),
            size: amountSize,
            suffix: t('DMM.suffixValue'),
          }}
        />
      </Box>
      {showDividerLine && <DividerLine />}
    </Box>
  );
};
