/*
 * Lays out the dashboard for the first four cards of the tour. The refs arrive in the tour's order
 * (graph, widgets, search, figures) while the page sets the parts as search, figures, graph,
 * widgets, so a ref finds its part by its position in the array. On the widgets card the header is
 * left out, which moves the widgets up and leaves the search ref empty.
 */
import { Box, useSafeAreaInsets } from '@component-factory/base';
import { useSharedValue } from 'react-native-reanimated';
import { Menu } from '#dashboard/header/Menu.tsx';
import { Selectors } from '#dashboard/header/Selectors.tsx';
import { TransactionsDashboard } from '#dashboard/transactions/TransactionsDashboard.tsx';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { Step1Graph, Step2Widgets, Step3Search, Step4GeneralViewUpperArea, type StepRef } from './steps.tsx';

interface LayoutProps {
  /** Of the parts that the tour is about, in its order. */
  refs: readonly StepRef[];
  /** The upper parts make way for the widgets. */
  isAtWidgets: boolean;
}

const Header = ({ searchRef }: { searchRef?: StepRef }) => {
  // Nothing here writes to it, so Menu is given a page that hasn't scrolled.
  const scrollY = useSharedValue(0);
  return (
    <>
      <Menu scrollY={scrollY} />
      <Selectors />
      <Step3Search ref={searchRef} />
    </>
  );
};

/** The dashboard, as it would be without scrolling. */
export const DashboardLayout = ({ refs: [graph, widgets, search, figures], isAtWidgets }: LayoutProps) => {
  // Used only while Header is left out, so that the figures don't start under the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <Box styles={{ flexDirection: 'column' }} style={{ paddingTop: isAtWidgets ? top : 0 }}>
      {!isAtWidgets && <Header searchRef={search} />}
      <Step4GeneralViewUpperArea ref={figures} />
      <Step1Graph ref={graph} />
      <Step2Widgets ref={widgets} />
      <TransactionsDashboard searchId={TransactionsSearchIds.DashboardTransactions} categoryGroup={CategoryGroup.Expenses} />
    </Box>
  );
};
