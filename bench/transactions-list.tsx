import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { InterfaceReducer, UserActions, UserReducer } from '@vantor/core/state';
import { StandInNavigation } from '@vantor/core/navigation';
import { type ReactNode, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { MIN_PAGE_SIZE_TRANSACTIONS } from '../packages/dmm/constants/limits.ts';
import { TransactionsSearchIds } from '../packages/dmm/enums/TransactionsSearchIds.ts';
import { DMMActions } from '../packages/dmm/state/actions.ts';
import { DMMReducer } from '../packages/dmm/state/reducer.ts';
import { convertTransactionsToFlashListTransactions } from '../packages/dmm/state/transactions/convertTransactionsToFlashListTransactions.ts';
import type { FlashTransactionItem } from '../packages/dmm/state/transactions/FlashTransactionItem.ts';
import type { DmmTransaction } from '../packages/dmm/state/transactions/types.ts';
import { aTransaction } from '../packages/dmm/testing/aTransaction.ts';
import { dashboardLoaded } from '../packages/dmm/testing/stateAfter.ts';
import { TransactionsListData } from '../packages/dmm/transactions/list/TransactionsListData.tsx';
import { PageInModule } from './InModule.tsx';
import type { Benchmark, Run } from './types.ts';

const COUNT = 10_000;
const HOURS_BETWEEN = 5;
const CATEGORY = { id: '3', name: 'Supermarket', categoryDesign: 'supermarket' } as const;
const searchId = TransactionsSearchIds.TransactionsListFull;
const { getSearchTransactionsRequest, getSearchTransactionsSuccess } = DMMActions.transactions;

const transactions = Array.from({ length: COUNT }, (_, index) => {
  const time = new Date(Date.UTC(2024, 11, 31) - index * HOURS_BETWEEN * 3_600_000).toISOString();
  return aTransaction(String(index), {
    description: `Shop ${index}`,
    cycleId: 'now',
    categoryId: CATEGORY.id,
    customerFacingDate: `${time.slice(0, 10)}T00:00:00.0000000Z`,
    customerFacingDateTime: time,
  });
});

/** A list that waits for its rows. */
interface WaitingList {
  tree: ReactNode;
  answer: () => void;
}

const TransactionsPage = () => (
  <StandInNavigation>
    <TransactionsListData dataProps={{ searchId, cycleType: 'selected' }} listProps={{ showSearchHighlights: true }} />
  </StandInNavigation>
);

const createTransactionsList = (transactions: DmmTransaction[]): WaitingList => {
  const store = configureStore({
    reducer: { appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer }) },
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  // Asked here, the list can be answered however late it asks itself.
  const request = getSearchTransactionsRequest({ searchId });
  const dashboard = dashboardLoaded({ categoryDefinitions: { categoryDefinitions: [CATEGORY], hasUsedPersonalizedCategories: true } });
  [dashboard, UserActions.updatePrivacyMode(false), request].forEach((action) => store.dispatch(action));
  const answer = () => {
    const { requestId = '' } = store.getState().appState.dmm.transactions.searchTransactions[searchId] ?? {};
    store.dispatch(getSearchTransactionsSuccess({ searchId, requestId, transactions }));
  };
  const tree = <PageInModule store={store} page={TransactionsPage} />;
  return { tree, answer };
};

const press = () => {};
const PlainTransaction = ({ transaction: { description, amount } }: { transaction: DmmTransaction }) => (
  <View style={styles.row}>
    <Pressable style={styles.transaction} onPress={press} onLongPress={press}>
      <View style={styles.circle}>
        <Svg width={24} height={24} viewBox="0 0 24 24">
          <Path d="M4 6h16v14H4zM4 10h16" />
        </Svg>
      </View>
      <View style={styles.texts}>
        <Text>{description}</Text>
        <Text>{CATEGORY.name}</Text>
      </View>
      <Text>{amount.toFixed(2)} €</Text>
    </Pressable>
    <Pressable style={styles.actions} onPress={press}>
      <Svg width={24} height={24} viewBox="0 0 24 24">
        <Path d="M11 5h2v2h-2zM11 11h2v2h-2zM11 17h2v2h-2z" />
      </Svg>
    </Pressable>
  </View>
);
const PlainRow = ({ item }: { item: FlashTransactionItem }) => {
  if (item.type === 'TRANSACTION') return <PlainTransaction transaction={item.data} />;
  return <Text style={styles.day}>{item.type === 'DATE' && item.data.slice(0, 'yyyy-mm-dd'.length)}</Text>;
};

/** Shows the same with nothing around it, and has its rows ready. */
const createPlainList = (transactions: DmmTransaction[]): WaitingList => {
  const { transactionsSections } = convertTransactionsToFlashListTransactions({ transactions, contextCycleInfo: {} });
  const answered = new EventTarget();
  const PlainList = () => {
    const [rows, setRows] = useState<FlashTransactionItem[]>([]);
    useEffect(() => answered.addEventListener('answer', () => setRows(transactionsSections)), []);
    return <FlashList data={rows} renderItem={PlainRow} getItemType={({ type }) => type} />;
  };
  return { tree: <PlainList />, answer: () => answered.dispatchEvent(new Event('answer')) };
};

/** Both lists have asked for their rows by then. */
const ASKED = 40;
const LAST_AWAITED = 'Shop 5';

const FRAMES = 120;
/** Points between two frames: a swift swipe. */
const STEP = 60;
const nextFrame = () => new Promise(requestAnimationFrame);

/** Takes longer by each frame that is lost. */
const scroll = async (container: HTMLElement) => {
  const scroller = [...container.querySelectorAll('*')].find((element) => element.scrollHeight > COUNT);
  if (!scroller) throw new Error('There is nothing to scroll.');
  await new Promise((resolve) => setTimeout(resolve, ASKED));
  await nextFrame();
  const start = performance.now();
  for (let frame = 0; frame < FRAMES; frame += 1) {
    scroller.scrollTop += STEP;
    await nextFrame();
  }
  return performance.now() - start;
};

/** From the answer until the first rows stand on the page, or what is measured then. */
const answerList =
  (create: (answered: DmmTransaction[]) => WaitingList, count: number, measure?: typeof scroll): Run =>
  async () => {
    const { tree, answer } = create(transactions.slice(0, count));
    const container = document.body.appendChild(document.createElement('div'));
    container.style.cssText = 'display: flex; height: 844px';
    const root = createRoot(container);
    root.render(tree);
    await new Promise((resolve) => setTimeout(resolve, ASKED));

    const start = performance.now();
    const shown = new Promise<number>((resolve) => {
      new MutationObserver((_, observer) => {
        if (!container.textContent?.includes(LAST_AWAITED)) return;
        observer.disconnect();
        resolve(performance.now() - start);
      }).observe(container, { childList: true, subtree: true, characterData: true });
    });
    answer();
    const time = await shown;
    const measured = await measure?.(container);
    root.unmount();
    container.remove();
    return measured ?? time;
  };

export const benchmarks: Benchmark[] = [
  {
    title: 'From a search’s answer to its rows (as a bare list of plain rows)',
    subject: answerList(createTransactionsList, MIN_PAGE_SIZE_TRANSACTIONS),
    baseline: answerList(createPlainList, MIN_PAGE_SIZE_TRANSACTIONS),
    atMost: 2.4, // its rows have nearly three times as many components
  },
  {
    title: `${FRAMES} frames of scrolling 10,000 transactions (as a bare list of plain rows)`,
    subject: answerList(createTransactionsList, COUNT, scroll),
    baseline: answerList(createPlainList, COUNT, scroll),
    atMost: 1.01,
  },
];

const styles = StyleSheet.create({
  page: { flex: 1 },
  day: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 81, paddingRight: 16 },
  transaction: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8, paddingLeft: 16 },
  circle: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24, backgroundColor: '#e9eaf2' },
  texts: { flex: 1 },
  actions: { padding: 4 },
});
