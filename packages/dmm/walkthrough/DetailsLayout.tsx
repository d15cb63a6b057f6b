/*
 * Lays out the details view for the tour's last two cards, the chart's and the menu's. The step
 * decides how much room is left over the chart and whether the menu is highlighted, and it is
 * passed on to Step5GraphDetails, which shifts the chart slightly on its own card. WalkthroughPage
 * renders this inside Sample, and pressing an entry of the selector list does nothing.
 */
import { Box, useSafeAreaInsets } from '@component-factory/base';
import { IconButton } from '@component-factory/components';
import { Show } from '@component-factory/icons/aurelle';
import { noop } from 'es-toolkit';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { MENU_HEIGHT } from '#constants/limits.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { CategoryVisualizationSection } from '#details-view/categories/CategoryVisualizationSection.tsx';
import { SelectorAmounts } from '#details-view/SelectorAmounts.tsx';
import { SelectorList, VisualizationListMode } from '#details-view/SelectorList.tsx';
import { useFilteredCategories } from '#details-view/useFilteredCategories.ts';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { FIRST_ON_DETAILS } from './cards.tsx';
import { Step5GraphDetails, Step6Menu, type StepRef } from './steps.tsx';

interface DetailsLayoutProps {
  chartRef?: StepRef;
  menuRef?: StepRef;
  /** The card that is shown. */
  step: number;
}

/** The details of what went out. */
export const DetailsLayout = ({ chartRef, menuRef, step }: DetailsLayoutProps) => {
  const { top } = useSafeAreaInsets();
  // OUTCOME matches the detailsViewMode in the route that Sample provides; the two have to agree
  // for the page to show one side throughout.
  const { filteredCategories } = useFilteredCategories(DetailsViewMode.OUTCOME, VisualizationMode.DAILY);
  // On card 4 the gap over the chart grows from 25 to 175 to make room for the card, and the menu
  // stays plain. On card 5 the gap shrinks again and the menu is highlighted.
  const isAtChart = step === FIRST_ON_DETAILS;
  return (
    <Box styles={{ flexDirection: 'column' }} style={{ paddingTop: top }}>
      <Box styles={{ height: MENU_HEIGHT }}>
        <HeaderBase
          iconLeft
          containerStyle={{ width: '100%' }}
          contentRight={
            <>
              <IconButton iconSource={Show.Outline} appearance="primary-400" size="large" />
              <Step6Menu ref={menuRef} walkthroughTooltipHighlight={!isAtChart} />
            </>
          }
        />
      </Box>
      <SelectorAmounts />
      {/* The chart's card stands above it. */}
      <Box styles={{ height: isAtChart ? 175 : 25 }} />
      <Step5GraphDetails ref={chartRef} stepIndex={step} />
      <SelectorList mode={VisualizationListMode.CATEGORIES} onPress={noop} />
      <CategoryVisualizationSection categories={filteredCategories} />
    </Box>
  );
};
