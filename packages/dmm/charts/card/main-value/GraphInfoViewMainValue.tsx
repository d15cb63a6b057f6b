import { Box, type TypographyAppearance, type TypographyColorToken, useCurrencyFormatter } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Time } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getIsWeeklyViewVisualizationMode } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectIsIncome } from '../../data/selectIsIncome.ts';
import { selectIsInMonths } from '../../loading/periodState.ts';
import type { ChartPoint, GraphDateSelection } from '../../types.ts';
import { useDetailsSide } from '../../useDetailsSide.ts';
import { MainValue, MainValueSkeleton } from './MainValue.tsx';
import { selectPeriodAmount, selectPeriodAverage } from './selectPeriodFigures.ts';
import { TextWithAmount } from './TextWithAmount.tsx';
import { useMainValueTitle } from './useMainValueTitle.ts';
import { isUpcomingOnly, useSelectedBar } from './useSelectedBar.ts';

interface GraphInfoViewMainValueProps {
  categoryId?: string;
  dateSelection?: GraphDateSelection;
  isLoading: boolean;
}

interface Look {
  average: { appearance: TypographyAppearance; colorToken?: TypographyColorToken };
  occurrences: { appearance: TypographyAppearance };
}

const useLook = createLook<Look>({
  tvq: { average: { appearance: 'body-75-02', colorToken: 'secondary-light' }, occurrences: { appearance: 'body-75-02' } },
  qx: { average: { appearance: 'microcopy-100-01' }, occurrences: { appearance: 'microcopy-100-01' } },
});

const LABELS = 'DMM.shared.graph.mainValue.labels';

/** What is still to be paid on the selected day or in the selected week. */
const UpcomingLine = ({ bar, isPrivacyMode }: { bar: ChartPoint; isPrivacyMode: boolean }) => {
  const { t } = useTranslation();
  const { occurrences } = useLook();
  const format = useCurrencyFormatter();
  const { upcomingAmount = 0, upcomingOccurrences = 0 } = bar.extraData ?? {};
  return (
    <Box styles={{ alignItems: 'center', marginBottom: -2 }} sx={{ gap: 's4' }}>
      <ComposedElement size="xxSmall" icon={{ source: Time.Outline }} />
      {isUpcomingOnly(bar) ? (
        <Typography {...occurrences}>
          {upcomingOccurrences === 1 ? t(`${LABELS}.oneUpcomingPayment`) : t(`${LABELS}.multipleUpcomingPayments`, { upcomingOccurrences })}
        </Typography>
      ) : (
        <TextWithAmount
          {...occurrences}
          isPrivacyMode={isPrivacyMode}
          amount={format(upcomingAmount)}
          toText={(value) => t(`${LABELS}.upcomingPaymentAndTransacionts`, { value })}
        />
      )}
    </Box>
  );
};

const useAverageUnit = (categoryId?: string) => {
  const isInMonths = useSelector((state: DmmRootState) => selectIsInMonths(state, categoryId));
  const isWeekly = useSelector(getIsWeeklyViewVisualizationMode);
  if (isInMonths) return 'month';
  return isWeekly ? 'week' : 'daily';
};

/** How much came in or went out: on the selected bar, else in all the time that the chart stands for. */
export const GraphInfoViewMainValue = ({ categoryId, dateSelection, isLoading }: GraphInfoViewMainValueProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const format = useCurrencyFormatter();
  const side = useDetailsSide();
  const isIncome = useSelector((state: DmmRootState) => selectIsIncome(state, side, categoryId));
  const bar = useSelectedBar(categoryId);
  const label = useMainValueTitle({ categoryId, isIncome, dateSelection, bar });
  const periodAmount = useSelector((state: DmmRootState) => selectPeriodAmount(state, { categoryId, isIncome }));
  const average = useSelector((state: DmmRootState) => selectPeriodAverage(state, { categoryId, isIncome }));
  const unit = useAverageUnit(categoryId);
  const isPrivacyMode = !categoryId;

  const drawLine = () => {
    if (isLoading) return <MainValueSkeleton />;
    if (bar?.extraData?.upcomingOccurrences) return <UpcomingLine bar={bar} isPrivacyMode={isPrivacyMode} />;
    if (average === undefined) return null;
    return (
      <TextWithAmount
        {...look.average}
        isPrivacyMode={isPrivacyMode}
        amount={format(average, Number.isInteger(average))}
        toText={(averageAmount) => t(`${LABELS}.totalAverage.${unit}`, { averageAmount })}
      />
    );
  };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ pt: 's7', ph: 's7' }}>
      <MainValue
        label={label}
        floatValue={bar ? ((isUpcomingOnly(bar) ? bar.extraData?.upcomingAmount : bar.y) ?? 0) : periodAmount}
        loading={isLoading}
        isPrivacyMode={isPrivacyMode}
      />
      <Box styles={{ paddingTop: 8 }}>{drawLine()}</Box>
    </Box>
  );
};
