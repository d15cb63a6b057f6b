import { Box, type ColorValue } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';
import { useCategoryPicture } from '#components/round-icon/useCategoryPicture.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { isExclusionRunning } from '#transactions/isExclusionRunning.ts';
import { getShownCategoryId } from '#transactions/rows/getShownCategoryId.ts';
import { MultiAvatar } from './MultiAvatar.tsx';
import { useIsToDisplayBrand } from './useIsToDisplayBrand.ts';

interface Look {
  iconSize: number;
  loaderMargin: number;
  defaultIconColor: ColorValue;
  defaultBackgroundColor: ColorValue;
}

const useLook = createLook<Look>({
  tvq: { iconSize: 36, loaderMargin: 12, defaultIconColor: 'color_02.100', defaultBackgroundColor: 'color_01.50' },
  qx: { iconSize: 32, loaderMargin: 24, defaultIconColor: 'color_01.400', defaultBackgroundColor: 'color_01.70' },
});
const EXCLUDED = { defaultIconColor: 'color_01.90', defaultBackgroundColor: 'color_01.70' } as const;

/** The transaction's category in large, with the merchant where that is known. */
export const CategoryAvatar = ({ transaction }: { transaction?: DmmTransaction }) => {
  const look = useLook();
  const categoryId = transaction && getShownCategoryId(transaction);
  const picture = useCategoryPicture(categoryId);
  const isToDisplayBrand = useIsToDisplayBrand({ transaction, displayDuringCategorization: true });
  const isLoading = isExclusionRunning(transaction) || Boolean(transaction?.isPendingCategorizationRequest);

  if (isToDisplayBrand && transaction?.brandLogo) {
    return (
      <Box sx={{ mb: 's6' }}>
        <MultiAvatar icon={picture} brand={transaction.brandLogo} isLoading={isLoading} />
      </Box>
    );
  }
  return (
    <RoundIconWithLoading
      {...look}
      {...(transaction?.excludedFromAnalysis && EXCLUDED)}
      categoryId={categoryId}
      outline
      loadingIconColor="color_01.50"
      loadingBackgroundColor="color_02.100"
      roundIconSize="xxLarge"
      showBorder
      isLoading={isLoading}
    />
  );
};
