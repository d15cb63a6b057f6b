import { StandInNavigation } from '@vantor/core/navigation';
import { Still } from '@vantor/core/widgets/walkthrough';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { WalkthroughMockStoreProvider } from './WalkthroughMockStoreProvider.tsx';

/** The details show what went out. */
const ROUTE = { key: 'walkthrough-route', name: DMMPaths.DMM_DETAILS_VIEW, params: { detailsViewMode: DetailsViewMode.OUTCOME } };

/** Shows parts of the finance manager as they look for the sample customer. Nothing in it reacts, or leads anywhere. */
export const Sample = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <StandInNavigation route={ROUTE}>
    <WalkthroughMockStoreProvider>
      <Still style={style}>{children}</Still>
    </WalkthroughMockStoreProvider>
  </StandInNavigation>
);
