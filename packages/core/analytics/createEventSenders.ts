import { mapValues } from 'es-toolkit';
import { type AnalyticsEventMap, dispatchFirebaseActionEventCreator, dispatchFirebaseScreenEventCreator } from '#bridges/analytics.ts';
import type { ActionEvent } from './actionsOf.ts';

/** The path of each page, as the analytics service knows it. */
interface ScreenEvents<Page extends string> {
  pages: Readonly<Record<Page, string>>;
}

type ByPage<Item> = Readonly<Record<string, Readonly<Record<string, Item>>>>;

/** What the customer does, by page, under the fields that all of a flow's events have. */
interface ActionEvents<Pages extends ByPage<ActionEvent>> {
  general: AnalyticsEventMap;
  pages: Pages;
}

export type SendScreen = (suffix?: string) => void;
export type SendAction = (label?: string, action?: string, suffix?: string) => void;

const withSuffix = (path: string, suffix?: string) => (suffix ? `${path}/${suffix}` : path);

/** Tells the analytics service which page the customer sees: `senders.dashboard()`. */
export const createScreenEventSenders = <Page extends string>({ pages }: ScreenEvents<Page>): Readonly<Record<Page, SendScreen>> =>
  mapValues(
    pages,
    (path: string): SendScreen =>
      (suffix) =>
        dispatchFirebaseScreenEventCreator(withSuffix(path, suffix)),
  );

/** Tells the analytics service what the customer did: `senders.dashboard.close()`. A page without a path sends none. */
export const createActionEventSenders = <Pages extends ByPage<ActionEvent>>(
  { general, pages }: ActionEvents<Pages>,
  screens: ScreenEvents<string>,
) => {
  const createSender =
    (page: string, { data }: ActionEvent): SendAction =>
    (label, action, suffix) => {
      const path = screens.pages[page];
      const fields = {
        ...(label && { eLabel: label }),
        ...(action && { eAction: action }),
        ...data,
        ...(path && { screen_name: withSuffix(path, suffix) }),
      };
      void dispatchFirebaseActionEventCreator(general, { data: fields });
    };
  const events: ByPage<ActionEvent> = pages;
  const senders = mapValues(events, (actions, page) => mapValues(actions, (event) => createSender(page, event)));
  return senders as { readonly [Page in keyof Pages]: Readonly<Record<keyof Pages[Page], SendAction>> };
};
