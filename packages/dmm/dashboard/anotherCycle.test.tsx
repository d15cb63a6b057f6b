import { act } from '@testing-library/react-native';
import { Profiler } from 'react';
import { WidgetType } from '#enums/WidgetType.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { DMMActions } from '#state/actions.ts';
import { openPage } from '#testing/openPage.tsx';
import { dashboardLoaded } from '#testing/stateAfter.ts';
import { Categorization } from '#widgets/categorization/Categorization.tsx';
import { Widgets } from './activity/Widgets.tsx';
import { CalloutHeader } from './header/CalloutHeader.tsx';
import { GeneralViewUpperArea } from './summary/GeneralViewUpperArea.tsx';

jest.mock('react-i18next', () => ({ useTranslation: () => ({ t: (key: string) => key }) }));
jest.mock('#widgets/categorization/Categorization.tsx', () => ({ Categorization: jest.fn(() => null) }));

const cyclesAggregate = ['now', 'before'].map((cycleId, index) => ({ cycleId, cycleMonth: 3, incomeAmount: 10 + index }));
const loaded = dashboardLoaded({
  cyclesAggregates: { categoriesWithExpenses: [], cyclesAggregate },
  widgets: { userWidgets: [WidgetType.Categorization], availableWidgets: [] },
});

test('another cycle draws only those sections again that show its figures', async () => {
  const onRender = jest.fn();
  const Page = () => (
    <>
      <Profiler id="figures" onRender={onRender}>
        <GeneralViewUpperArea />
      </Profiler>
      <Profiler id="options" onRender={onRender}>
        <CalloutHeader />
      </Profiler>
      <Widgets isVisible isWalkthrough />
    </>
  );
  const { store } = await openPage({ route: DMMPaths.DMM_DASHBOARD, component: Page, actions: [loaded] });
  expect(Categorization).toHaveBeenCalled();
  jest.clearAllMocks();

  await act(async () => store.dispatch(DMMActions.base.updateSelectedCycleId({ cycleId: 'before' })));
  expect(onRender.mock.calls.map(([id]) => id)).toEqual(['figures']);
  expect(Categorization).not.toHaveBeenCalled(); // a widget asks for its figures by itself
});
