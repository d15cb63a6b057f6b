import { Box, type StyleRecord } from '@component-factory/base';
import { useSelector } from 'react-redux';
import { ExcludedOperationsEnum } from '#enums/ExcludedOperationsEnum.ts';
import { selectHasFeature } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectWeekAggregates, selectWeekAggregatesByCategory } from '#state/graphs/seriesSelectors.ts';
import { GraphErrorContent } from '../loading/GraphErrorContent.tsx';
import { selectIsInMonths } from '../loading/periodState.ts';
import { useGraphDataLoader } from '../loading/useGraphDataLoader.ts';
import { useGraphInfoDetails } from '../loading/useGraphInfoDetails.ts';
import { GraphCalendar } from './calendar/GraphCalendar.tsx';
import { GraphSelectorWeek } from './calendar/GraphSelectorWeek.tsx';
import { GraphChartContainer } from './GraphChartContainer.tsx';
import { GraphInfoViewTimeOptions } from './GraphInfoViewTimeOptions.tsx';
import { GraphInfoViewMainValue } from './main-value/GraphInfoViewMainValue.tsx';
import { useFollowCycle } from './useFollowCycle.ts';

export interface GraphInfoViewProps {
  /** Whose figures the card shows; without it, those of the details. */
  categoryId?: string;
  /** Leaves out the choice of the period. */
  hideChips?: boolean;
  hideGraphInfoMainValue?: boolean;
  hideGraphSelectorWeek?: boolean;
  outerStyles?: StyleRecord;
}

const selectCanPickPeriod = selectHasFeature(ExcludedOperationsEnum.DMM_V2_PERSONALIZED_PERIOD);

const selectHasWeeks = (state: DmmRootState, categoryId?: string) => {
  const weeks = categoryId ? selectWeekAggregatesByCategory(state, categoryId) : selectWeekAggregates(state);
  return weeks.length > 0 && !selectIsInMonths(state, categoryId);
};

export const GraphInfoView = ({
  categoryId,
  hideChips = false,
  hideGraphInfoMainValue = false,
  hideGraphSelectorWeek = false,
  outerStyles,
}: GraphInfoViewProps) => {
  const { dateSelection, handleConfirm, handleClear } = useGraphInfoDetails(categoryId);
  const { isLoading, hasError } = useGraphDataLoader(categoryId);
  const canPickPeriod = useSelector(selectCanPickPeriod);
  const hasWeeks = useSelector((state: DmmRootState) => selectHasWeeks(state, categoryId));
  useFollowCycle(categoryId);
  return (
    <Box
      styles={{ flexDirection: 'column', ...outerStyles }}
      sx={{ bg: 'color_01.50', borderColor: 'color_01.70', br: 'xxxSmall', m: 's6' }}
    >
      <GraphErrorContent categoryId={categoryId} isLoading={isLoading} hasError={hasError}>
        {!hideGraphInfoMainValue && <GraphInfoViewMainValue categoryId={categoryId} dateSelection={dateSelection} isLoading={isLoading} />}
        <GraphChartContainer categoryId={categoryId} isLoading={isLoading} />
      </GraphErrorContent>
      {!hideChips && (
        <Box styles={{ justifyContent: 'center', alignItems: 'center' }} sx={{ m: 's7' }}>
          {!dateSelection && <GraphInfoViewTimeOptions categoryId={categoryId} />}
          {canPickPeriod && <GraphCalendar dateSelection={dateSelection} onPressConfirm={handleConfirm} onPressClear={handleClear} />}
        </Box>
      )}
      {!hideGraphSelectorWeek && canPickPeriod && hasWeeks && <GraphSelectorWeek />}
    </Box>
  );
};
