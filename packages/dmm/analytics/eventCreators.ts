import { dispatchFirebaseActionEventCreator, dispatchFirebaseScreenEventCreator } from '@vantor/core/bridges';
import { mapValues } from 'es-toolkit';
import type { ActionEvent } from './actionsOf.ts';
import { dmmFirebaseActionEvents } from './dmmFirebaseActionEvents.ts';
import { dmmFirebaseScreenEvents } from './dmmFirebaseScreenEvents.ts';

type ActionPages = typeof dmmFirebaseActionEvents.pages;
type Page = keyof typeof dmmFirebaseScreenEvents.pages;

type SendAction = (label?: string, action?: string, suffix?: string) => void;
type SendScreen = (suffix?: string) => void;

const screenName = (page: Page, suffix?: string) => {
  const path = dmmFirebaseScreenEvents.pages[page];
  return suffix ? `${path}/${suffix}` : path;
};

const createActionSender =
  (page: Page, { data }: ActionEvent): SendAction =>
  (label, action, suffix) => {
    const fields = { ...(label && { eLabel: label }), ...(action && { eAction: action }), ...data, screen_name: screenName(page, suffix) };
    void dispatchFirebaseActionEventCreator(dmmFirebaseActionEvents.general, { data: fields });
  };

/** Tells the analytics service what the customer did: `DmmFirebaseActionEventsCreators.generalView.details()`. */
export const DmmFirebaseActionEventsCreators = mapValues(dmmFirebaseActionEvents.pages, (actions, page) =>
  mapValues<Record<string, ActionEvent>, string, SendAction>(actions, (event) => createActionSender(page, event)),
) as { [P in keyof ActionPages]: Readonly<Record<keyof ActionPages[P], SendAction>> };

/** Tells the analytics service which page the customer sees. */
export const DmmFirebaseScreenEventsCreators = mapValues(
  dmmFirebaseScreenEvents.pages,
  (_path, page): SendScreen =>
    (suffix) =>
      dispatchFirebaseScreenEventCreator(screenName(page, suffix)),
);
