/*
 * Runs the tour: useDashboardTour gives the current step, and the page shows the dashboard for
 * steps 0 to 3 and the details from step 4 on. Only one layout is mounted at a time, so the refs
 * of the other one's parts are null.
 */
import type { BoxHandle } from '@component-factory/base';
import { DashboardContainer } from '@vantor/core/screen-kit';
import { createRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { cards, FIRST_ON_DETAILS } from './cards.tsx';
import { DashboardLayout } from './DashboardLayout.tsx';
import { DetailsLayout } from './DetailsLayout.tsx';
import { Sample } from './Sample.tsx';
import { useDashboardTour } from './useDashboardTour.tsx';

/** Shows the customer around, in the finance manager of a sample customer. */
export const WalkthroughPage = () => {
  // One ref per card, at the card's index. The initializer keeps the same ref objects across
  // renders, so the tour and the layouts go on sharing them.
  const [refs] = useState(() => cards.map(() => createRef<BoxHandle>()));
  const step = useDashboardTour(refs);
  return (
    <DashboardContainer>
      <Sample style={styles.page}>
        {step < FIRST_ON_DETAILS ? (
          <DashboardLayout refs={refs} isAtWidgets={step === 1} />
        ) : (
          <DetailsLayout chartRef={refs[4]} menuRef={refs[5]} step={step} />
        )}
      </Sample>
    </DashboardContainer>
  );
};

/**
 * The layouts don't scroll, so whatever is taller than the screen is cut off.
 */
const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
