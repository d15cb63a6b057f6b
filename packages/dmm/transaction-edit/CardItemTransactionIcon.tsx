import { type ColorValue, pxToNumber } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';
import { CategoryDesign } from '#enums/CategoryDesign.ts';
import { selectCategoryById } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { getCardCategory } from './getCardCategory.ts';

export interface CardItemTransactionIconProps {
  transaction: DmmTransaction;
  iconColor: ColorValue;
  /** While the transaction gets another category. */
  iconColorPending: ColorValue;
  backgroundColor: ColorValue;
  /** In points. */
  iconWidth: number;
  showBorder?: boolean;
}

/** The category of the transaction on a card. */
export const CardItemTransactionIcon = ({ transaction, backgroundColor, iconWidth, ...look }: CardItemTransactionIconProps) => {
  const { spacing } = useDesignSystemTheme();
  const { categoryId = '', isPending } = getCardCategory(transaction);
  const design = useSelector((state: DmmRootState) => selectCategoryById(state, { categoryId })?.categoryDesign);
  const isUnknown = design === CategoryDesign.Nocategory;
  const circleColor = isUnknown ? 'color_01.50' : backgroundColor;
  return (
    <RoundIconWithLoading
      categoryId={categoryId}
      defaultIconColor={look.iconColor}
      loadingIconColor={look.iconColorPending}
      defaultBackgroundColor={circleColor}
      loadingBackgroundColor={circleColor}
      iconSize={iconWidth}
      roundIconSize="large"
      isColoredLoader
      isLoading={isPending}
      loaderMargin={iconWidth - pxToNumber(spacing.s2)}
      showBorder={isUnknown || look.showBorder}
    />
  );
};
