/*
 * Puts the details page together: header, switch of sides, chart and lists. The side lives in the
 * route's parameters, so the switch changes it there and this page passes it on to the lists.
 */
import { useSelector } from 'react-redux';
import { GraphInfoDetailsViewWrapper } from '#charts/card/GraphInfoDetailsViewWrapper.tsx';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { getDetailsViewVisualizationMode } from '#state/base/selectors.ts';
import { DetailsList } from './DetailsList.tsx';
import { DetailsViewContainer } from './DetailsViewContainer.tsx';
import { Menu } from './Menu.tsx';
import { SelectorAmounts } from './SelectorAmounts.tsx';

/** What came in, or went out: when, for what and in which transactions. */
export const DetailsViewPage = () => {
  const { detailsViewMode } = useRouteDMM<typeof DMMPaths.DMM_DETAILS_VIEW>().params;
  const isCycleClosed = useSelector(getDetailsViewVisualizationMode) === VisualizationMode.CLOSED_CYCLE;
  // The menu has to remain the first child, because the container makes that one sticky.
  return (
    <DetailsViewContainer>
      <Menu />
      <SelectorAmounts />
      <GraphInfoDetailsViewWrapper hideChips={isCycleClosed} />
      <DetailsList side={detailsViewMode} />
    </DetailsViewContainer>
  );
};
