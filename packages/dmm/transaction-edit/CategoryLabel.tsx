import type { ColorValue, FontWeightKey, TypographyAppearance, TypographyColorToken } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

interface CategoryLabelProps {
  categoryId?: string;
  /** The transaction isn't part of the analysis. */
  transactionExcluded?: boolean;
}

interface BrandProps {
  textAppearance: TypographyAppearance;
  textColorToken?: TypographyColorToken;
  textColor?: ColorValue;
  textFontWeight?: FontWeightKey;
}

const CategoryLabelCore = ({ categoryId, ...look }: Pick<CategoryLabelProps, 'categoryId'> & BrandProps) => {
  const { spacing } = useDesignSystemTheme();
  return (
    <Typography
      appearance={look.textAppearance}
      colorToken={look.textColorToken}
      fontWeight={look.textFontWeight}
      numberOfLines={1}
      styles={{ position: 'absolute', left: '37%', right: spacing.s7, top: spacing.s5 }}
      sx={{ color: look.textColor }}
    >
      {useSelector((state: DmmRootState) => selectCategoryName(state, categoryId))}
    </Typography>
  );
};

const CategoryLabelTvq = ({ transactionExcluded, ...props }: CategoryLabelProps) => (
  <CategoryLabelCore {...props} textAppearance="body-75-04" textColorToken={transactionExcluded ? 'secondary-light' : undefined} />
);
const CategoryLabelQx = ({ transactionExcluded, ...props }: CategoryLabelProps) => (
  <CategoryLabelCore
    {...props}
    textAppearance="microcopy-100-02"
    textColorToken="secondary-light"
    textColor={transactionExcluded ? '#6A717C' : undefined}
    textFontWeight="strong"
  />
);

/** A category's name, beside the icon on a transaction's card. */
export const CategoryLabel = withMultiApp({ tvq: CategoryLabelTvq, qx: CategoryLabelQx });
