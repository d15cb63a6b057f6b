import type { ElementSizeKey, IconForm } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { Edit } from '@component-factory/icons/aurelle';
import { Edit as EditQx } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isFixed } from '#transactions/isFixed.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';
import { getShownCategoryId } from '#transactions/rows/getShownCategoryId.ts';

interface CategoryButtonProps {
  transaction?: DmmTransaction;
  /** Drawn over a dimmed page. */
  isHighlighted?: boolean;
  onPress?: () => void;
}

interface Look {
  size: ElementSizeKey;
  source: IconForm;
  side: 'leftIcon' | 'rightIcon';
}

const useLook = createLook<Look>({
  tvq: { size: 'medium', source: Edit.Outline, side: 'leftIcon' },
  qx: { size: 'small', source: EditQx.Outline, side: 'rightIcon' },
});

/** Names the transaction's category. */
export const CategoryButton = ({ transaction, isHighlighted = false, onPress }: CategoryButtonProps) => {
  const { t } = useTranslation();
  const { size, source, side } = useLook();
  const categoryId = transaction && getShownCategoryId(transaction);
  const name = useSelector((state: DmmRootState) => selectCategoryName(state, categoryId));
  const icon = transaction?.isPendingCategorizationRequest ? {} : { [side]: { source } };
  return (
    <Button
      {...icon}
      size={size}
      variant={isHighlighted ? 'dark' : 'light'}
      appearance={isHighlighted ? 'primary' : 'outline'}
      disabled={isFixed(transaction) || isExclusionRunning(transaction)}
      onPress={onPress}
    >
      {categoryId === UN_CATEGORIZED_ID ? t('DMM.transactionDetail.uncategorizedTitle') : name}
    </Button>
  );
};
