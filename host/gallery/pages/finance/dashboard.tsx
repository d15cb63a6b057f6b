/*
 * Puts the parts of the dashboard together around one chosen tab. The segment control changes the
 * tab, and the type derived from it goes to both the carrousel and the drawer, so these two show
 * the same side. The drawer is opened through a ref from the segment control's link, not through
 * state. Cycle and tooltip changes take another path: they are dispatched to the Redux store, and
 * no part gets them as props from here.
 */
import { Box } from '@component-factory/base';
import { Button } from '@component-factory/components';
import { DashboardContainer, type DrawerHandle } from '@vantor/core/screen-kit';
import { DMMActions } from '@vantor/dmm';
import {
  CategoriesCarrousel,
  DrawerCategories,
  GeneralViewUpperArea,
  Menu,
  SearchMoreButtonAnimated,
  SegmentControlIncomeExpenses,
  Widgets,
} from '@vantor/dmm/dashboard';
import { StandInNavigation } from '@vantor/core/navigation';
import { useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { CategoriesCarrouselType } from '@vantor/dmm/enums/CategoriesCarrouselType.ts';
import { GraphTabEnum } from '@vantor/dmm/enums/GraphTabEnum.ts';
import { getAllCycleIds } from '@vantor/dmm/state/cycles/selectors.ts';

/**
 * At most three cycles get a button, and with no cycles only "Review mark" is left. The captions
 * count positions in the selector's result, so "Cycle 1" is simply its first entry, while the key
 * and the dispatched payload use the id itself.
 */
const Controls = () => {
  const dispatch = useDispatch();
  return (
    <>
      <Button size="small" appearance="outline" onPress={() => dispatch(DMMActions.base.updateWalkthroughTooltip(true))}>
        Review mark
      </Button>
      {useSelector(getAllCycleIds)
        .slice(0, 3)
        .map((cycleId, index) => (
          <Button
            key={cycleId}
            size="small"
            appearance="outline"
            onPress={() => dispatch(DMMActions.base.updateSelectedCycleId({ cycleId }))}
          >
            {`Cycle ${index + 1}`}
          </Button>
        ))}
    </>
  );
};

/** The dashboard's parts, with all that they can lead to. */
export const Page = () => {
  const [tab, setTab] = useState<GraphTabEnum>(GraphTabEnum.Expenses);
  // While this is false the button reads "Widgets move". A press flips the previous value, and
  // only `Widgets` receives it.
  const [isWalkthrough, setIsWalkthrough] = useState(false);
  // Null until the drawer has attached its handle, hence the `?.` before `show()`: a press before
  // then does nothing.
  const drawer = useRef<DrawerHandle>(null);
  const scrollY = useSharedValue(0);
  // Every tab other than Income maps to OUTCOME, so the page starts there with its initial tab,
  // Expenses.
  const type = tab === GraphTabEnum.Income ? CategoriesCarrouselType.INCOME : CategoriesCarrouselType.OUTCOME;
  return (
    <StandInNavigation>
      <Box styles={{ flexDirection: 'column', margin: '0 -16px' }}>
        <DashboardContainer>
          <Box styles={{ flexWrap: 'wrap', gap: 4 }}>
            <Controls />
            <Button size="small" appearance="outline" onPress={() => setIsWalkthrough((before) => !before)}>
              {isWalkthrough ? 'Widgets stay' : 'Widgets move'}
            </Button>
          </Box>
          <Box styles={{ flexDirection: 'column', zIndex: 1 }}>
            <Menu scrollY={scrollY} />
          </Box>
          <SearchMoreButtonAnimated />
          <GeneralViewUpperArea />
          <SegmentControlIncomeExpenses
            selectedGraphTabIndex={tab}
            onPressSegmentedControl={setTab}
            onPressCategoriesLinkList={() => drawer.current?.show()}
          />
          <CategoriesCarrousel type={type} />
          <DrawerCategories mode={type} drawerCategoriesRef={drawer} />
          <Widgets isVisible isWalkthrough={isWalkthrough} />
        </DashboardContainer>
      </Box>
    </StandInNavigation>
  );
};
