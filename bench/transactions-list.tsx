import { ThemeProvider } from '@component-factory/base';
import { Calendar } from '@component-factory/icons/aurelle';
import { Aurelle } from '@component-factory/theme-aurelle';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { FlashList } from '@shopify/flash-list';
import { i18nTVQ } from '@vantor/app/translations';
import { InterfaceReducer, UserActions, UserReducer } from '@vantor/core/state';
import { DmmNavigationContext, inertNavigation } from '@vantor/dmm/navigation';
import { type ReactNode, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { I18nextProvider } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { List, PaperProvider, Text } from 'react-native-paper';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { MIN_PAGE_SIZE_TRANSACTIONS } from '../packages/dmm/constants/limits.ts';
import { TransactionsSearchIds } from '../packages/dmm/enums/TransactionsSearchIds.ts';
import { DMMActions } from '../packages/dmm/state/actions.ts';
import { DMMReducer } from '../packages/dmm/state/reducer.ts';
import { dashboardLoaded } from '../packages/dmm/state/stateAfter.ts';
import { aTransaction } from '../packages/dmm/state/transactions/aTransaction.ts';
import type { DmmTransaction } from '../packages/dmm/state/transactions/types.ts';
import { TransactionsListData } from '../packages/dmm/transactions/list/TransactionsListData.tsx';
import type { Benchmark, Run } from './types.ts';

const COUNT = 10_000;
const HOURS_BETWEEN = 5;
const searchId = TransactionsSearchIds.TransactionsListFull;
const { getSearchTransactionsRequest, getSearchTransactionsSuccess } = DMMActions.transactions;

const transactions = Array.from({ length: COUNT }, (_, index) => {
  const time = new Date(Date.UTC(2024, 11, 31) - index * HOURS_BETWEEN * 3_600_000).toISOString();
  return aTransaction(String(index), {
    description: `Shop ${index}`,
    cycleId: 'now',
    customerFacingDate: `${time.slice(0, 10)}T00:00:00.0000000Z`,
    customerFacingDateTime: time,
  });
});

/** A list that waits for its rows. */
interface WaitingList {
  tree: ReactNode;
  answer: () => void;
}

const { Navigator, Screen } = createNativeStackNavigator();
const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };

const TransactionsPage = () => (
  <TransactionsListData dataProps={{ searchId, cycleType: 'selected' }} listProps={{ showSearchHighlights: true }} />
);

const createTransactionsList = (transactions: DmmTransaction[]): WaitingList => {
  const store = configureStore({
    reducer: { appState: combineReducers({ user: UserReducer, interface: InterfaceReducer, dmm: DMMReducer }) },
    middleware: (getDefault) => getDefault({ serializableCheck: false, immutableCheck: false }),
  });
  // Asked here, the list can be answered however late it asks itself.
  const request = getSearchTransactionsRequest({ searchId });
  [dashboardLoaded(), UserActions.updatePrivacyMode(false), request].forEach((action) => store.dispatch(action));
  const answer = () => {
    const { requestId = '' } = store.getState().appState.dmm.transactions.searchTransactions[searchId] ?? {};
    store.dispatch(getSearchTransactionsSuccess({ searchId, requestId, transactions }));
  };
  const tree = (
    <GestureHandlerRootView style={styles.page}>
      <SafeAreaProvider>
        <ThemeProvider theme={Aurelle} locale={LOCALE}>
          <I18nextProvider i18n={i18nTVQ.i18n}>
            <NavigationContainer>
              <Provider store={store}>
                <DmmNavigationContext value={inertNavigation}>
                  <Navigator screenOptions={{ headerShown: false }}>
                    <Screen name="transactions" component={TransactionsPage} />
                  </Navigator>
                </DmmNavigationContext>
              </Provider>
            </NavigationContainer>
          </I18nextProvider>
        </ThemeProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
  return { tree, answer };
};

const press = () => {};
const drawIcon = () => <List.Icon icon={({ size, color }) => <Calendar.Outline size={size} fill={color as '#000'} />} />;
const PlainRow = ({ item: { description, amount, currency } }: { item: DmmTransaction }) => (
  <List.Item title={description} description={currency} left={drawIcon} right={() => <Text>{amount}</Text>} onPress={press} />
);

const createPlainList = (transactions: DmmTransaction[]): WaitingList => {
  const answered = new EventTarget();
  const PlainList = () => {
    const [rows, setRows] = useState<DmmTransaction[]>([]);
    useEffect(() => answered.addEventListener('answer', () => setRows(transactions)), []);
    return (
      <PaperProvider>
        <FlashList data={rows} renderItem={PlainRow} keyExtractor={({ id }) => id} />
      </PaperProvider>
    );
  };
  return { tree: <PlainList />, answer: () => answered.dispatchEvent(new Event('answer')) };
};

/** Both lists have asked for their rows by then. */
const ASKED = 400;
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
    // oxlint-disable-next-line no-await-in-loop -- one after the other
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
    title: 'From a search’s answer to its rows (as rows of react-native-paper)',
    subject: answerList(createTransactionsList, MIN_PAGE_SIZE_TRANSACTIONS),
    baseline: answerList(createPlainList, MIN_PAGE_SIZE_TRANSACTIONS),
    atMost: 1.5,
  },
  {
    title: `${FRAMES} frames of scrolling 10,000 transactions (as rows of react-native-paper)`,
    subject: answerList(createTransactionsList, COUNT, scroll),
    baseline: answerList(createPlainList, COUNT, scroll),
    atMost: 1.01,
  },
];

const styles = StyleSheet.create({
  page: { flex: 1 },
});
