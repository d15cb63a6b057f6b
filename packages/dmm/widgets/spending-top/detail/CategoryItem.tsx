import { type ElementSizeKey, type FontWeightKey, type TypographyAppearance, useCurrencyFormatter } from '@component-factory/base';
import { TextBlock, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { breakLongWords } from '#categories/breakLongWords.ts';
import { DmmNavigationListItem } from '#components/info/DmmNavigationListItem.tsx';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';
import { useCategoryIcon } from '#components/round-icon/useCategoryIcon.ts';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { CategoryItemVariation } from './CategoryItemVariation.tsx';

interface CategoryItemProps {
  category: CategoryAggregate;
  /** Sets the category beside its average. */
  showAverage: boolean;
  onPress?: () => void;
}

interface Look {
  iconSize: ElementSizeKey;
  title: TypographyAppearance;
  description: TypographyAppearance;
  amountWeight: FontWeightKey;
}

const useLook = createLook<Look>({
  tvq: { iconSize: 'large', title: 'body-100-03', description: 'microcopy-100-02', amountWeight: 'semiStrong' },
  qx: { iconSize: 'medium', title: 'body-200-02', description: 'microcopy-75-01', amountWeight: 'strong' },
});

const isUncategorized = ({ id }: CategoryAggregate) => id === UN_CATEGORIZED_ID;

const useDescription = ({ category, showAverage }: CategoryItemProps): string | undefined => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  const { ocurrencesCount: transactions = 0, averageAmountWithinHistory, average = 0 } = category;
  if (isUncategorized(category)) {
    return t(`DMM.dashboard.categories.list.itemNotCategorized.${transactions > 1 ? 'plural' : 'single'}`, { transactions });
  }
  if (!showAverage) return undefined;
  return t('DMM.dashboard.detailsView.averageAmount', {
    averageAmount: toCurrency(averageAmountWithinHistory || average),
    currency: t('DMM.suffixValue'),
  });
};

/** What a cycle spent on a category. */
export const CategoryItem = (props: CategoryItemProps) => {
  const { category, showAverage, onPress } = props;
  const { id, spentAmount = 0, average = 0, actualVsAverageAmountWithinHistory } = category;
  const look = useLook();
  const { color, backgroundColor } = useCategoryIcon({});
  const name = useSelector((state: DmmRootState) => selectCategoryName(state, id));
  const description = useDescription(props);
  return (
    <DmmNavigationListItem
      width="100%"
      onPress={onPress}
      startContent={{
        content: (
          <RoundIconWithLoading
            categoryId={id}
            defaultIconColor={color}
            defaultBackgroundColor={backgroundColor}
            roundIconSize={look.iconSize}
          />
        ),
      }}
      middleContent={{
        containerProps: { flexDirection: 'column', alignItems: 'flex-start', justifyContent: 'center' },
        content: (
          <>
            <Typography appearance={look.title} colorToken="primary-light" numberOfLines={2}>
              {name && breakLongWords(name)}
            </Typography>
            {description && (
              <Typography appearance={look.description} colorToken="secondary-light" numberOfLines={1}>
                {description}
              </Typography>
            )}
          </>
        ),
      }}
      endContent={{
        containerProps: { flexDirection: 'column', alignItems: 'flex-end', justifyContent: 'center' },
        content: (
          <>
            <TextBlock.Currency size="xxSmall" fontWeight={look.amountWeight} floatValue={spentAmount} />
            {showAverage && !isUncategorized(category) && (
              <CategoryItemVariation variation={actualVsAverageAmountWithinHistory || spentAmount - average} />
            )}
          </>
        ),
      }}
    />
  );
};
