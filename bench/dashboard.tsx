import { configureStore } from '@reduxjs/toolkit';
import { useReduxStore } from '@vantor/app/store';
import { UserActions } from '@vantor/core/state';
import { DMMActions } from '@vantor/dmm';
import { StandInNavigation } from '@vantor/core/navigation';
import { sumBy } from 'es-toolkit';
import { type ReactElement, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import type { Store } from 'redux';
import { Root } from '../app/Root.tsx';
import { launchOf } from '../host/launch.ts';
import { launchProps } from '../host/phone/launchProps.ts';
import { services } from '../host/services/index.ts';
import { DashboardPage } from '../packages/dmm/dashboard/DashboardPage.tsx';
import { InModule } from './InModule.tsx';
import { mountUntil } from './mount.tsx';
import type { Benchmark } from './types.ts';

/** Each request has some of its own. */
const UNIQUE_IDS = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/g;
/** The services' answers without their work and their way: each question is worked out once, and its answer is at hand as a text. */
const answers = new Map<string, Promise<string>>();
const answer = async (path: string, body: string) => JSON.stringify((await services(path, body)).body);
globalThis.fetch = async (address, options) => {
  const path = (address as string).replace(/^.*(?=\/api\/)/, ''); // this build names no addresses
  const body = options?.body as string;
  const question = path + body.replace(UNIQUE_IDS, '');
  if (!answers.has(question)) answers.set(question, answer(path, body));
  const text = await answers.get(question);
  return Object.assign(new Response(), { text: async () => text });
};

console.log = () => undefined; // as in the application

const { userInfo = {} } = launchProps(launchOf(''));

const Page = () => (
  <StandInNavigation>
    <DashboardPage />
  </StandInNavigation>
);
const Dashboard = ({ store }: { store: Store }) => <InModule store={store} page={Page} />;

const OUT_OF_SIGHT = '[aria-hidden=true]:not([aria-hidden=true] *)';
const countAmounts = (element: Element) => (element.textContent ?? '').split('€').length - 1;
/** Those in sight: the widgets are hidden while they are measured. */
const countFigures = (page: Element) => countAmounts(page) - sumBy([...page.querySelectorAll(OUT_OF_SIGHT)], countAmounts);
const QUIET = 1000;

/** Draws the dashboard until nothing comes any more: its store, and how many figures it shows. */
const fill = async (): Promise<{ store: Store; figures: number }> => {
  let live: Store | undefined;
  const Live = () => {
    const opened = useReduxStore()?.store;
    useEffect(() => {
      live = opened;
      opened?.dispatch(UserActions.updateUserInfo(userInfo));
      opened?.dispatch(UserActions.updatePrivacyMode(false));
      opened?.dispatch(DMMActions.global.getDmmRequest({ showLoading: false }));
    }, [opened]);
    return opened ? <Dashboard store={opened} /> : null;
  };
  const container = document.body.appendChild(document.createElement('div'));
  const root = createRoot(container);
  root.render(<Live />);
  let [figures, before] = [0, -1];
  while (figures === 0 || figures !== before) {
    before = figures;
    await new Promise((resolve) => setTimeout(resolve, QUIET));
    figures = countFigures(container);
  }
  const state: unknown = live?.getState();
  root.unmount();
  container.remove();
  return { store: configureStore({ reducer: () => state }), figures };
};

let filling: ReturnType<typeof fill> | undefined;
/** Until all figures are there. */
const draw = (tree: (store: Store) => ReactElement) => async () => {
  const { store, figures } = await (filling ??= fill());
  return mountUntil(
    () => tree(store),
    (page) => countFigures(page) >= figures,
  )();
};

export const benchmarks: Benchmark[] = [
  {
    title: 'From launch to the dashboard with its figures (as drawn from a filled store)',
    subject: draw(() => <Root flow="R153" userInfo={userInfo} isPrivate={false} />),
    baseline: draw((store) => <Dashboard store={store} />),
    atMost: 1.5,
  },
];
