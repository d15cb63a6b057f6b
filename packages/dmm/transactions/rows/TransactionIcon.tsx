import { type ElementSizeKey, type SxRecord, useColorToken } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { Question } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { CustomMultiAvatar } from '#components/round-icon/CustomMultiAvatar.tsx';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';
import { useCategoryPicture } from '#components/round-icon/useCategoryPicture.ts';
import { RequestState } from '#constants/RequestState.ts';
import { selectTransactionOpenBankingData } from '#state/accounts/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { getShownCategoryId } from './getShownCategoryId.ts';

interface TransactionIconProps {
  item: DmmTransaction;
  iconSize?: ElementSizeKey;
}

interface BrandProps {
  /** In points. */
  iconWidth: number;
  topItemPosition: Pick<SxRecord, 'top' | 'left'>;
  bottomItemPosition: Pick<SxRecord, 'bottom' | 'right'>;
}

const FILL = 'color_02.100';
const MARGIN = 4;

/** Until a change is through, it is the category that counts, and not the merchant. */
const hasMerchantLogo = (transaction: DmmTransaction) =>
  !transaction.isPendingCategorizationRequest &&
  !transaction.excludedFromAnalysis &&
  transaction.updatedExcludedRequestStatus !== RequestState.LOADING &&
  Boolean(transaction.brandId && transaction.brandLogo);

const getIconColor = ({ excludedFromAnalysis, isPendingCategorizationRequest }: DmmTransaction) => {
  if (excludedFromAnalysis) return 'color_01.100';
  return isPendingCategorizationRequest ? 'color_01.50' : FILL;
};

const TransactionIconCore = ({ item, iconSize = 'medium', iconWidth, ...positions }: TransactionIconProps & BrandProps) => {
  const categoryId = getShownCategoryId(item);
  const picture = useCategoryPicture(categoryId);
  const bank = useSelector((state: DmmRootState) => selectTransactionOpenBankingData(state, item.accountId));
  const isLoading = Boolean(item.pendingCategoryId && item.isPendingCategorizationRequest);
  const displayBrand = hasMerchantLogo(item);
  const toColor = useColorToken();

  if (isLoading) {
    return (
      <RoundIconWithLoading
        iconSource={picture}
        categoryId={categoryId}
        loadingIconColor={FILL}
        loadingBackgroundColor="color_01.70"
        iconSize={iconWidth}
        roundIconSize={iconSize}
        isLoading
        isColoredLoader
        loaderMargin={iconWidth - MARGIN}
      />
    );
  }
  if (!bank) {
    return (
      <ComposedElement
        size={iconSize}
        mode={displayBrand ? 'full' : 'inner'}
        icon={{ source: displayBrand ? item.brandLogo : (picture ?? Question.Outline), svgProps: { fill: getIconColor(item) } }}
        container={{ styles: displayBrand ? {} : { backgroundColor: toColor('color_01.70') } }}
      />
    );
  }
  const size = { width: iconWidth, height: iconWidth };
  const isExcluded = item.excludedFromAnalysis;
  return (
    <CustomMultiAvatar
      items={[
        {
          id: '0',
          type: 'full',
          size: 'small',
          displayBrand,
          content: {
            source: displayBrand ? item.brandLogo : picture,
            mode: displayBrand ? 'full' : 'inner',
            svgProps: { fill: isExcluded ? 'color_01.200' : FILL },
            sx: { ...size, ...positions.topItemPosition, bg: isExcluded ? 'color_01.80' : 'color_01.70' },
          },
        },
        {
          id: '1',
          type: 'border',
          size: 'small',
          displayBrand,
          content: {
            source: bank.bankLogo,
            mode: 'full',
            sx: {
              ...size,
              ...positions.bottomItemPosition,
              bg: 'color_01.50',
              border: '1px solid',
              borderColor: isExcluded ? 'color_01.80' : 'color_01.70',
              opacity: isExcluded ? 0.35 : 1,
            },
          },
        },
      ]}
    />
  );
};

const TransactionIconTvq = (props: TransactionIconProps) => (
  <TransactionIconCore {...props} iconWidth={28} topItemPosition={{ top: 0, left: 0 }} bottomItemPosition={{ bottom: 0, right: 0 }} />
);
const TransactionIconQx = (props: TransactionIconProps) => (
  <TransactionIconCore {...props} iconWidth={24} topItemPosition={{ top: 5, left: 5 }} bottomItemPosition={{ bottom: 5, right: 5 }} />
);

/** Shows what a transaction was for, and the bank when it was another than the customer's own. */
export const TransactionIcon = withMultiApp({ tvq: TransactionIconTvq, qx: TransactionIconQx });
