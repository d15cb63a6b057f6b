/*
 * Sorts the categories into three groups by the sign of their amount and draws a row for each,
 * holding back part of the empty ones behind a link. Colours and press handlers come from the
 * parent by category id, so the new order of the rows doesn't disturb them.
 */
import { Box, type ColorToken } from '@component-factory/base';
import { Link } from '@component-factory/components';
import { NavDown } from '@component-factory/icons/aurelle';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import { CategoryRow } from './CategoryRow.tsx';
import type { AverageUnit } from './selectAverageUnit.ts';
import { amountOf } from './useCategoryChartData.ts';

interface CategoryListProps {
  categories: readonly CategoryAggregate[];
  averageUnit: AverageUnit;
  colorOf: (categoryId: string) => ColorToken;
  /** Answers what a press on a category does, if anything. */
  opening: (categoryId: string) => (() => void) | undefined;
}

/** Categories that came to nothing, until all are asked for. */
const EMPTY_SHOWN = 3;

/**
 * The limits themselves belong to the narrower step: 100,000 gives 110 and 1,000,000 gives 120. An
 * empty list has a maximum of -Infinity and gets 110.
 */
const toAmountsWidth = (largest: number) => {
  if (largest > 1_000_000) return 130;
  return largest > 100_000 ? 120 : 110;
};

/** What came in or went out first, then what came back, then what came to nothing. */
export const CategoryList = ({ categories, averageUnit, colorOf, opening }: CategoryListProps) => {
  const { t } = useTranslation();
  const [showsAll, setShowsAll] = useState(false);
  const amounts = categories.map(amountOf);
  const amountsWidth = toAmountsWidth(Math.max(...amounts));

  // An amount that isn't a number counts as positive. Its own sign would be NaN, which equals
  // nothing, so the category would drop out of every group and the link would never go away.
  const signs = amounts.map((amount) => (Number.isNaN(amount) ? 1 : Math.sign(amount)));
  // Filtering keeps the incoming order within a group.
  const ofSign = (sign: number) => categories.filter((_, index) => signs[index] === sign);
  const empty = ofSign(0);
  // With five empty categories three show, and the link appears because two rows are missing;
  // after the press all five do and it goes.
  const rows = [...ofSign(1), ...ofSign(-1), ...(showsAll ? empty : empty.slice(0, EMPTY_SHOWN))];
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's4', ph: 's6' }}>
      {rows.map((category) => (
        <CategoryRow
          key={category.id}
          category={category}
          color={colorOf(category.id)}
          unit={averageUnit}
          amountsWidth={amountsWidth}
          onPress={opening(category.id)}
        />
      ))}
      {rows.length < categories.length && (
        <Box styles={{ justifyContent: 'center' }} sx={{ mt: 's4' }}>
          <Link
            size="medium"
            variant="light"
            appearance="primary"
            middleContent={t('DMM.dashboard.detailsView.showMore')}
            endContent={NavDown.Outline}
            onPress={() => setShowsAll(true)}
          />
        </Box>
      )}
    </Box>
  );
};
