import { Box, type TypographyAppearance, useCurrencyFormatter, useScreenDimensions } from '@component-factory/base';
import { Collapsible, InputField, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { breakLongWords } from '#categories/breakLongWords.ts';
import { getCategoryName } from '#categories/getCategoryName.ts';
import { RoundIconWithLoading } from '#components/round-icon/RoundIconWithLoading.tsx';
import { BUDGETS_MAX_INPUT_VALUE, NARROW_SCREEN } from '#constants/limits.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getBudgetAggregates } from '#state/budgets/selectors.ts';
import { getSpentAmount } from '#state/categories/getSpentAmount.ts';
import { selectCategoryById } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { WarningMessage } from './WarningMessage.tsx';

export interface BudgetCategory {
  id: string;
  name: string;
  /** What was spent on it in a cycle, on average of twelve. */
  average: number;
}

interface CategoryInputProps {
  category: BudgetCategory;
  /** 0 for none. */
  currentAmount: number;
  onCategoryBudgetUpdated: (categoryId: string, amount: number) => void;
}

interface Look {
  categoryAppearance: TypographyAppearance;
  descriptionColorToken: 'interaction-03-100' | 'secondary-02-light';
  iconSize: number;
  /** By which the field in use is wider. */
  growth: number;
  showClearButton: boolean;
  shouldTruncateLabels: boolean;
}

const useLook = createLook<Look>({
  tvq: {
    categoryAppearance: 'body-100-03',
    descriptionColorToken: 'interaction-03-100',
    iconSize: 28,
    growth: 22,
    showClearButton: true,
    shouldTruncateLabels: true,
  },
  qx: {
    categoryAppearance: 'microcopy-100-02',
    descriptionColorToken: 'secondary-02-light',
    iconSize: 22,
    growth: 10,
    showClearButton: false,
    shouldTruncateLabels: false,
  },
});

const ROW_HEIGHT = 80;
const FIELD_WIDTH = 95;
const LONG_FIELD_WIDTH = 123;
/** Characters that the narrower field can't show. */
const LONG_AMOUNT = 5;
/** Milliseconds: what is pressed after the field mustn't jump away. */
const WARNING_MOVE = 300;

const selectSpent = (state: DmmRootState, categoryId: string) =>
  getSpentAmount(getBudgetAggregates(state).data[getCurrentCycleId(state) ?? ''], categoryId);

/** A category and how much may be spent on it in a cycle. */
export const CategoryInput = memo(({ category: { id, name, average }, currentAmount, onCategoryBudgetUpdated }: CategoryInputProps) => {
  const { t, i18n } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  const look = useLook();
  const isNarrow = useScreenDimensions().width < NARROW_SCREEN;
  const [isFocused, setIsFocused] = useState(false);
  const ownName = useSelector((state: DmmRootState) => selectCategoryById(state, { categoryId: id }));
  const spentAmount = useSelector((state: DmmRootState) => selectSpent(state, id));

  const suffix = t('DMM.suffixValue');
  const averageValue = toCurrency(Math.abs(average), true);
  const fieldWidth = String(currentAmount).length < LONG_AMOUNT ? FIELD_WIDTH : LONG_FIELD_WIDTH;
  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }}>
      <Box styles={{ minHeight: ROW_HEIGHT, alignItems: 'center' }} sx={{ gap: 's4' }}>
        <Box>
          <RoundIconWithLoading categoryId={id} iconSize={look.iconSize} roundIconSize="medium" outline />
        </Box>
        <Box styles={{ flexDirection: 'column', flex: 1 }}>
          <Typography appearance={look.categoryAppearance}>
            {look.shouldTruncateLabels && ownName ? getCategoryName(ownName, i18n.language, isFocused) : breakLongWords(name)}
          </Typography>
          <Typography appearance="microcopy-100-01" colorToken={look.descriptionColorToken}>
            {t('DMM.budgets.createBudgetByCategory.average', { averageValue, suffix: ` ${suffix}` })}
          </Typography>
        </Box>
        <InputField
          size="medium"
          name={name}
          width={isFocused && !isNarrow ? fieldWidth + look.growth : fieldWidth}
          inputMode="decimal"
          placeholder="0"
          clearButton={look.showClearButton && !isNarrow}
          spaceBetween={false}
          mask={InputField.masks.CURRENCY({ suffix, min: 0, max: BUDGETS_MAX_INPUT_VALUE, thousandsSeparator: '.' })}
          value={currentAmount || ''}
          onChange={(text) => onCategoryBudgetUpdated(id, Number(text))}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
        />
      </Box>
      <Collapsible isOpen={isFocused} duration={WARNING_MOVE}>
        <WarningMessage spentAmount={spentAmount} />
      </Collapsible>
    </Box>
  );
});
