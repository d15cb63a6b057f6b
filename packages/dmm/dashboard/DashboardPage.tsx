import { DashboardContainer, type DrawerHandle } from '@vantor/core/screen-kit';
import { type ParentScrollView, useParentScrollView } from '@vantor/core/widgets';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { ModrawerBudget } from '#budgets/promotion/ModrawerBudget.tsx';
import { CategoriesCarrouselType } from '#enums/CategoriesCarrouselType.ts';
import { GraphTabEnum } from '#enums/GraphTabEnum.ts';
import { TransactionsSearchIds } from '#enums/TransactionsSearchIds.ts';
import { OffCycleTransactionsModal } from '#off-cycle/OffCycleTransactionsModal.tsx';
import { DMMActions } from '#state/actions.ts';
import { getAreFiguresMissing, getRefreshingDMM } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { TransactionsError } from '#transactions/list/TransactionsError.tsx';
import { Widgets } from './activity/Widgets.tsx';
import { CategoriesCarrousel } from './categories/CategoriesCarrousel.tsx';
import { DrawerCategories } from './categories/DrawerCategories.tsx';
import { DashboardLockTouchLayer } from './DashboardLockTouchLayer.tsx';
import { DashboardPrivacyModeBanner } from './DashboardPrivacyModeBanner.tsx';
import { DashboardScrollView } from './DashboardScrollView.tsx';
import { DashboardEntry } from './entry/DashboardEntry.tsx';
import { Menu } from './header/Menu.tsx';
import { Selectors } from './header/Selectors.tsx';
import { SearchMoreButtonAnimated } from './search/SearchMoreButtonAnimated.tsx';
import { GeneralViewUpperArea } from './summary/GeneralViewUpperArea.tsx';
import { SegmentControlIncomeExpenses } from './switch/SegmentControlIncomeExpenses.tsx';
import { TransactionsDashboard } from './transactions/TransactionsDashboard.tsx';

/** What the selected cycle brought in or cost, by category. */
const Categories = () => {
  const [tab, setTab] = useState<GraphTabEnum>(GraphTabEnum.Expenses);
  const store = useStore<DmmRootState>();
  const drawer = useRef<DrawerHandle>(null);
  const type = tab === GraphTabEnum.Income ? CategoriesCarrouselType.INCOME : CategoriesCarrouselType.OUTCOME;
  return (
    <>
      <SegmentControlIncomeExpenses
        selectedGraphTabIndex={tab}
        onPressSegmentedControl={(index) => !getRefreshingDMM(store.getState()) && setTab(index)}
        onPressCategoriesLinkList={() => drawer.current?.show()}
      />
      <CategoriesCarrousel type={type} />
      <DrawerCategories mode={type} drawerCategoriesRef={drawer} />
    </>
  );
};

const Figures = ({ scroll }: { scroll: ParentScrollView }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const retry = () => dispatch(DMMActions.global.getDmmRequest({ showLoading: true }));
  if (useSelector(getAreFiguresMissing)) return <TransactionsError text={t('DMM.dashboard.filteredAccounts.failure')} onPress={retry} />;
  return (
    <>
      <GeneralViewUpperArea />
      <Categories />
      <Widgets isVisible isWalkthrough={false} parentScrollView={scroll} />
      <TransactionsDashboard showTransactionsTitle searchId={TransactionsSearchIds.DashboardTransactions} />
    </>
  );
};

/** The finance manager's first page: the customer's money in a cycle. */
export const DashboardPage = () => {
  const scroll = useParentScrollView();
  return (
    <DashboardContainer>
      <DashboardEntry />
      <View style={styles.header}>
        <Menu scrollY={scroll.scrollY} />
      </View>
      <DashboardScrollView scroll={scroll}>
        <Selectors />
        <SearchMoreButtonAnimated />
        <Figures scroll={scroll} />
        <DashboardLockTouchLayer />
      </DashboardScrollView>
      <ModrawerBudget />
      <OffCycleTransactionsModal />
      <DashboardPrivacyModeBanner />
    </DashboardContainer>
  );
};

// Above the layer that locks the content.
const styles = StyleSheet.create({ header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 } });
