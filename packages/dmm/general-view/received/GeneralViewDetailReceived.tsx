import { Box } from '@component-factory/base';
import { useAnimatedScrollHandler } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { selectCycleFigures } from '#components/amounts/useDetailsData.ts';
import { useCycleName } from '#cycles/useCycleName.ts';
import { selectSelectedCycleContext } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { GeneralViewDetailHeader } from '../GeneralViewDetailHeader.tsx';
import { useGeneralViewDetailsContext } from '../GeneralViewDetailsContext.tsx';
import { GeneralViewDetailReceivedContent } from './GeneralViewDetailReceivedContent.tsx';

/** What came in during the cycle that the dashboard shows. */
export const GeneralViewDetailReceived = () => {
  const toName = useCycleName();
  const { scrollY } = useGeneralViewDetailsContext();
  const cycle = useSelector(selectSelectedCycleContext);
  const receivedAmount = useSelector((state: DmmRootState) => selectCycleFigures(state)?.incomeAmount ?? 0);
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  return (
    <>
      <GeneralViewDetailHeader />
      <Box styles={{ flex: 1, flexDirection: 'column', alignItems: 'center', justifyContent: 'flex-start' }}>
        {cycle && (
          <GeneralViewDetailReceivedContent
            cycleMonth={toName(cycle, true)}
            selectedCycleStartDate={cycle.startDate}
            selectedCycleEndDate={cycle.endDate}
            receivedAmount={receivedAmount}
            onScroll={follow}
          />
        )}
      </Box>
    </>
  );
};
