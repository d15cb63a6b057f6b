/*
 * Draws one category: a marker in the colour of its slice, icon, name and average on the left, the
 * amount and its distance from the average on the right. The average and the difference each
 * prefer the figures within history and fall back to the plain ones, and the two choices have to
 * agree, or the row would contradict itself. Sizes, icons and borders come from a look that the
 * row and its difference share.
 */
import {
  Box,
  type ColorToken,
  type ColorValue,
  type ElementSizeKey,
  type IconForm,
  type TypographyAppearance,
  useCurrencyFormatter,
} from '@component-factory/base';
import { ComposedElement, TextBlock, Typography } from '@component-factory/components';
import * as aurelle from '@component-factory/icons/aurelle';
import * as solenne from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { breakLongWords } from '#categories/breakLongWords.ts';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { UN_CATEGORIZED_ID } from '#constants/categoryIds.ts';
import { selectCategoryById, selectCategoryName, selectCustomCategoryById } from '#state/categories/selectors.ts';
import type { CategoryAggregate } from '#state/cycles/types.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { AverageUnit } from './selectAverageUnit.ts';
import { amountOf } from './useCategoryChartData.ts';

interface CategoryRowProps {
  category: CategoryAggregate;
  /** Of its slice. */
  color: ColorToken;
  /** What the average is of. */
  unit: AverageUnit;
  /** How wide the amounts may become. */
  amountsWidth: number;
  /**
   * Without it the row isn't announced as a button.
   */
  onPress?: () => void;
}

interface Look {
  title: TypographyAppearance;
  average: TypographyAppearance;
  difference: TypographyAppearance;
  amountSize: ElementSizeKey;
  marker: { width: number; height: number; borderRadius: number };
  iconBackground: ColorValue;
  borderWidth: number;
  /**
   * Each look takes its arrows from its own icon set.
   */
  arrows: { down: IconForm; up: IconForm };
}

const useLook = createLook<Look>({
  tvq: {
    title: 'body-75-03',
    average: 'microcopy-100-02',
    difference: 'microcopy-100-02',
    amountSize: 'xxSmall',
    marker: { width: 8, height: 12, borderRadius: 4 },
    iconBackground: '#F5F6FA',
    borderWidth: 0,
    arrows: { down: aurelle.ArrowDown.Outline, up: aurelle.ArrowUp.Outline },
  },
  qx: {
    title: 'body-100-01',
    average: 'microcopy-100-01',
    difference: 'microcopy-100-01',
    amountSize: 'medium',
    marker: { width: 12, height: 16, borderRadius: 6 },
    iconBackground: 'color_01.70',
    borderWidth: 1,
    arrows: { down: solenne.ArrowDown.Outline, up: solenne.ArrowUp.Outline },
  },
});

/** From the average that is shown beside it. */
const differenceOf = ({ averageAmountWithinHistory, actualVsAverageAmountWithinHistory, ...category }: CategoryAggregate) => {
  // Missing figures count as 0, which keeps the subtraction from giving NaN.
  const { spentAmount = 0, average = 0 } = category;
  // A zero or missing difference falls through to the brackets. If there is an average within
  // history, the answer is 0, not a distance from the other average. Otherwise it is worked out:
  // 80 spent against an average of 100 gives -20.
  return actualVsAverageAmountWithinHistory || (averageAmountWithinHistory ? 0 : spentAmount - average);
};

const COMPARISONS = 'DMM.dashboard.generalView.activity.widgets.performance.averageAmount';

/** How far the category is from its average. */
const Difference = ({ amount }: { amount: number }) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const { difference, arrows } = useLook();
  // Zero picks the up arrow too, but no arrow is drawn for it.
  const arrow = amount < 0 ? arrows.down : arrows.up;
  // The sign is left out, as the arrow carries it. The second argument tells whether the amount is
  // whole: -20 calls format(20, true) and 12.5 calls format(12.5, false).
  const text = `${format(Math.abs(amount), Number.isInteger(amount))}${t('DMM.suffixValue')}`;
  // The arrow says nothing to a screen reader, so the label adds the direction in words. Zero
  // would give "above" here, but its label is the text for "same" instead.
  const comparison = t(`${COMPARISONS}.${amount < 0 ? 'below' : 'above'}`);
  return (
    <Box styles={{ alignItems: 'center' }}>
      {Math.abs(amount) > 0 && <ComposedElement size="xxxSmall" icon={{ source: arrow }} />}
      <Typography
        appearance={difference}
        colorToken="secondary-light"
        native={{ accessibilityLabel: amount === 0 ? t(`${COMPARISONS}.same`) : `${text} ${comparison}` }}
      >
        {text}
      </Typography>
    </Box>
  );
};

/** What a category comes to in the period, beside its average. */
export const CategoryRow = ({ category, color, unit, amountsWidth, onPress }: CategoryRowProps) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const look = useLook();
  const { id, average = 0, averageAmountWithinHistory } = category;
  const name = useSelector((state: DmmRootState) => selectCategoryName(state, id));
  // Falls back to the custom category's image when the first icon is missing or empty. The
  // selector returns the picture itself and not the category, so other changes to the category
  // don't render the row again.
  const picture = useSelector(
    (state: DmmRootState) => selectCategoryById(state, { categoryId: id })?.fullPathIcon || selectCustomCategoryById(state, id)?.iconBase64,
  );
  const amount = amountOf(category);
  // Transactions without a category have no meaningful average to compare with, so both the
  // average and the difference are left out for them.
  const hasAverage = id !== UN_CATEGORIZED_ID;
  // The amounts keep their width up to the given maximum, and the name takes what is left, on two
  // lines at most. Only a negative amount is marked as signed, so a positive one shows no plus.
  return (
    <Box
      styles={{ alignItems: 'center', borderWidth: look.borderWidth }}
      sx={{ bg: 'color_01.50', borderColor: 'color_01.70', br: 'xxxSmall', p: 's6', gap: 's4' }}
      accessibility={{ accessibilityRole: onPress && 'button' }}
      onPress={onPress}
    >
      <Box styles={look.marker} sx={{ bg: color }} />
      <RoundIcon size="small" color={look.iconBackground} icon={{ source: picture }} />
      <Box styles={{ flexDirection: 'column', flexGrow: 1, flexShrink: 1, flexBasis: 0 }}>
        <Typography appearance={look.title} numberOfLines={2}>
          {name && breakLongWords(name)}
        </Typography>
        {hasAverage && (
          <Typography appearance={look.average} colorToken="secondary-light">
            {t(`DMM.shared.graph.mainValue.labels.totalAverage.${unit}`, {
              averageAmount: format(averageAmountWithinHistory || average),
            })}
          </Typography>
        )}
      </Box>
      <Box styles={{ flexDirection: 'column', alignItems: 'flex-end', flexShrink: 0, maxWidth: amountsWidth }}>
        <TextBlock
          content={{ type: 'values', size: look.amountSize, floatValue: amount, signed: amount < 0, suffix: t('DMM.suffixValue') }}
        />
        {hasAverage && <Difference amount={differenceOf(category)} />}
      </Box>
    </Box>
  );
};
