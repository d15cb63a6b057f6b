import { configureStore } from '@reduxjs/toolkit';
import { useReduxStore } from '@vantor/app/store';
import { UserActions } from '@vantor/core/state';
import { sumBy } from 'es-toolkit';
import { type ReactElement, useLayoutEffect } from 'react';
import { createRoot } from 'react-dom/client';
import type { Store } from 'redux';
import { FlowDictionary } from '../app/flows/FlowDictionary.tsx';
import { Root } from '../app/Root.tsx';
import { launchOf } from '../host/launch.ts';
import { launchProps } from '../host/phone/launchProps.ts';
import { services } from '../host/services/index.ts';
import { InModule } from './InModule.tsx';
import { mountUntil } from './mount.tsx';
import type { Benchmark } from './types.ts';

/** Each request has some of its own. */
const UNIQUE_IDS = /[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}/g;
/** The services' answers without their work and their way: each question is worked out once, and its answer is at hand as a text. */
const answers = new Map<string, Promise<string>>();
const answer = async (path: string, body: string) => JSON.stringify((await services(path, body)).body);
const answerAtOnce: typeof fetch = async (address, options) => {
  const path = (address as string).replace(/^.*?(?=\/api\/)/, ''); // this build names no host
  const body = options?.body as string;
  const question = path + body.replace(UNIQUE_IDS, '');
  if (!answers.has(question)) answers.set(question, answer(path, body));
  const text = await answers.get(question);
  return Object.assign(new Response(), { text: async () => text });
};

const OUT_OF_SIGHT = '[aria-hidden=true]:not([aria-hidden=true] *)';
const countAmounts = (element: Element) => (element.textContent ?? '').split('€').length - 1;
/** Those in sight: some parts are hidden while they are measured. */
const countFigures = (page: Element) => countAmounts(page) - sumBy([...page.querySelectorAll(OUT_OF_SIGHT)], countAmounts);
const QUIET = 1000;

interface Launch extends Pick<Benchmark, 'title' | 'atMost'> {
  flow: string;
  /** Of the customer. */
  alias: string;
  /** The flow's own, which open on the first one. */
  pages: ReactElement;
}

/** From launch to a flow's first page with all its figures, beside the same page over a store that has them. */
export const createLaunch = ({ flow, alias, pages, ...benchmark }: Launch): Benchmark => {
  const { userInfo = {} } = launchProps(launchOf(`alias=${alias}`));

  /** Draws the flow until nothing comes any more: its store, and how many figures it shows. */
  const fill = async (): Promise<{ store: Store; figures: number }> => {
    globalThis.fetch = answerAtOnce;
    console.log = () => undefined; // as in the application
    let live: Store | undefined;
    const Live = () => {
      const opened = useReduxStore();
      // Before the flow's own effects: it asks for what is this customer's.
      useLayoutEffect(() => {
        live = opened?.store;
        live?.dispatch(UserActions.updateUserInfo(userInfo));
        live?.dispatch(UserActions.updatePrivacyMode(false));
      }, [opened]);
      if (!opened) return null;
      return (
        <InModule store={opened.store}>
          <FlowDictionary flow={flow} />
        </InModule>
      );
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
  return {
    ...benchmark,
    subject: draw(() => <Root flow={flow} userInfo={userInfo} isPrivate={false} />),
    baseline: draw((store) => <InModule store={store}>{pages}</InModule>),
  };
};
