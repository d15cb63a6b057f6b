import {
  Box,
  type ColorValue,
  type FontWeightKey,
  type ImageSource,
  type TypographyAppearance,
  useCurrencyFormatter,
} from '@component-factory/base';
import { ComposedElement, TextBlock, Typography } from '@component-factory/components';
import { Edit } from '@component-factory/icons/aurelle';
import { EditNew } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { round } from 'es-toolkit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Marker } from './Marker.tsx';

interface ChartDescriptionProps {
  hasExceeded: boolean;
  isNearLimit: boolean;
  spent: number;
  totalAmount: number;
  /** Of either sign; absent while it isn't known. */
  upcomingAmount?: number;
  /** Of the ring's part that was spent. */
  spentColor: ColorValue;
  isCurrentCycle?: boolean;
  onEditPress?: () => void;
}

interface BrandProps {
  hasExceededColor: ColorValue;
  isNearLimitColor: ColorValue;
  isAvailableColor: ColorValue;
  appearance: TypographyAppearance;
  fontWeight: FontWeightKey;
  /** The budget, after the word "of". */
  budget: ReactNode;
  editIcon: ImageSource;
}

/** The longer an amount, the smaller it is written: the ring leaves it as much room as any other. */
const sizeOf = (amount: number) => {
  if (amount < 10_000) return 'xLarge';
  return amount < 1_000_000 ? 'large' : 'medium';
};

const ChartDescriptionCore = ({ spent, totalAmount, upcomingAmount, isCurrentCycle, ...props }: ChartDescriptionProps & BrandProps) => {
  const { t } = useTranslation();
  const { hasExceeded, isNearLimit, appearance, onEditPress } = props;

  const titled = () => {
    if (hasExceeded) return { color: props.hasExceededColor, title: 'exceeded', amount: spent - totalAmount } as const;
    const spending = Math.max(spent, 0);
    if (upcomingAmount === undefined) return { color: props.spentColor, title: 'hasSpent', amount: spending } as const;
    const available = round(totalAmount - spending - Math.abs(upcomingAmount), 2);
    const color = isNearLimit || available <= 0 ? props.isNearLimitColor : props.isAvailableColor;
    return { color, title: isCurrentCycle ? 'youCanSpend' : 'remaining', amount: Math.max(available, 0) } as const;
  };
  const { color, title, amount } = titled();
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center' }}>
      <Box styles={{ alignItems: 'center' }}>
        <Marker color={color} />
        <Typography appearance={appearance} colorToken="secondary-light">
          {t(`DMM.budgets.generalBudgetDetail.${title}`)}
        </Typography>
      </Box>
      <TextBlock.Currency size={sizeOf(amount)} fontWeight={props.fontWeight} floatValue={amount} currency={t('DMM.suffixValue')} />
      <Box sx={{ alignItems: 'center', gap: 's2' }}>
        <Typography appearance={appearance} colorToken="secondary-light">
          {t('DMM.budgets.generalBudgetDetail.of')}
        </Typography>
        {props.budget}
        {isCurrentCycle && onEditPress && totalAmount > 0 && (
          <ComposedElement
            size="xSmall"
            icon={{ source: props.editIcon }}
            accessibility={{ accessibilityLabel: t('DMM.budgets.callout.edit') }}
            onPress={onEditPress}
          />
        )}
      </Box>
    </Box>
  );
};

const ChartDescriptionTvq = (props: ChartDescriptionProps) => (
  <ChartDescriptionCore
    {...props}
    hasExceededColor="color_03.100"
    isNearLimitColor="color_04.100"
    isAvailableColor="color_06.300"
    appearance="microcopy-100-02"
    editIcon={Edit.Outline}
    fontWeight="semiStrong"
    budget={<TextBlock.Currency size="xxSmall" fontWeight="semiStrong" floatValue={props.totalAmount} currency="€" />}
  />
);

const BudgetTextQx = ({ amount }: { amount: number }) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  return (
    <Typography appearance="microcopy-100-03" colorToken="secondary-light">
      {`${toCurrency(amount, Number.isInteger(amount))} ${t('DMM.suffixValue')}`}
    </Typography>
  );
};

const ChartDescriptionQx = (props: ChartDescriptionProps) => (
  <ChartDescriptionCore
    {...props}
    hasExceededColor="color_04.100"
    isNearLimitColor="color_05.100"
    isAvailableColor="color_07.200"
    appearance="microcopy-100-01"
    fontWeight="strong"
    editIcon={EditNew.Outline}
    budget={<BudgetTextQx amount={props.totalAmount} />}
  />
);

/** What is left of a budget, for the middle of its ring. While nobody knows, what was spent. */
export const ChartDescription = withMultiApp({ tvq: ChartDescriptionTvq, qx: ChartDescriptionQx });
