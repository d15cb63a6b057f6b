/*
 * Builds the callout's items from the state, from the pages that can be opened and from the icons
 * of the caller. A press first tells the caller to leave, then reports the event, then hands over
 * the route; the caller does the navigating, so it can wait until the callout has gone. Accounts
 * and notifications differ: the first depends on how their request went, the second goes to the
 * host through the native bridge.
 */
import type { IconForm } from '@component-factory/base';
import type { CalloutItemData } from '@component-factory/components';
import { Several } from '@component-factory/icons/aurelle';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { useModalContext } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { RequestState } from '#constants/RequestState.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getAccountsRequestState } from '#state/accounts/selectors.ts';
import { getRateDmm } from '#state/base/selectors.ts';
import { getIsOffPersonalizedCategories } from '#state/categories/selectors.ts';

export type OptionIcons = Readonly<Record<'tags' | 'accounts' | 'calendar' | 'faqs' | 'feedback' | 'notifications', IconForm>>;

/**
 * Taken out as constants so that the union below can name the routes with `typeof`; `onChoose`
 * then accepts these six and no other page.
 */
const { DMM_EDIT_CUSTOM_CATEGORIES, DMM_EDIT_TAGS, DMM_SETTINGS_ACCOUNTS, DMM_SETTINGS_DATE, DMM_SETTINGS_FAQS, DMM_FEEDBACK } = DMMPaths;
export type OptionRoute =
  | typeof DMM_EDIT_CUSTOM_CATEGORIES
  | typeof DMM_EDIT_TAGS
  | typeof DMM_SETTINGS_ACCOUNTS
  | typeof DMM_SETTINGS_DATE
  | typeof DMM_SETTINGS_FAQS
  | typeof DMM_FEEDBACK;

interface OptionsSettings {
  icons: OptionIcons;
  /**
   * When false, the notifications item is left out; `canOpen` isn't asked for it.
   */
  hasNotifications: boolean;
  /** An option was pressed. */
  onLeave: () => void;
  /** It leads to a page. */
  onChoose: (route: OptionRoute) => void;
}

/** What the callout of a page's header offers. */
export const useOptions = ({ icons, hasNotifications, onLeave, onChoose }: OptionsSettings): CalloutItemData[] => {
  const { t } = useTranslation();
  const { canOpen } = useDmmNavigation();
  const { openModalError } = useModalContext();
  const hasOwnCategories = !useSelector(getIsOffPersonalizedCategories);
  const accounts = useSelector(getAccountsRequestState);
  const isRated = useSelector(getRateDmm);
  const events = DmmFirebaseActionEventsCreators.generalView;

  // Wraps the action of an item so that `onLeave` runs before it, whatever the item does.
  const option = (title: string, iconSource: IconForm, act: () => void): CalloutItemData => ({
    title,
    iconSource,
    onPress: () => {
      onLeave();
      act();
    },
  });
  // Gives false instead of an item when the route can't be opened. `open` replaces the plain
  // `onChoose(route)` where a page has a condition of its own, as accounts do; the event is
  // reported in both cases.
  const page = (route: OptionRoute, title: string, icon: IconForm, report: () => void, open = () => onChoose(route)) =>
    canOpen(route) &&
    option(title, icon, () => {
      report();
      open();
    });
  // Success opens the page and an error opens the modal. In any other request state neither
  // happens, though the callout has been left and the event reported by then.
  const openAccounts = () => {
    if (accounts === RequestState.SUCCESS) onChoose(DMM_SETTINGS_ACCOUNTS);
    if (accounts === RequestState.ERROR) {
      openModalError(t('DMM.errorModal.gettingAccounts.title'), t('DMM.errorModal.gettingAccounts.button'));
    }
  };

  // The order here is the order in the callout. A failed bridge call for notifications is
  // swallowed, so it doesn't end as an unhandled rejection.
  const options = [
    hasOwnCategories && page(DMM_EDIT_CUSTOM_CATEGORIES, t('DMM.dashboard.callout.categories'), Several.Outline, events.editCategories),
    page(DMM_EDIT_TAGS, t('DMM.dashboard.callout.tags'), icons.tags, events.editTags),
    page(DMM_SETTINGS_ACCOUNTS, t('DMM.dashboard.callout.accounts'), icons.accounts, events.accounts, openAccounts),
    page(DMM_SETTINGS_DATE, t('DMM.dashboard.callout.analysisStart'), icons.calendar, events.startDay),
    hasNotifications &&
      option(
        t('DMM.dashboard.callout.notifications'),
        icons.notifications,
        () => void NativeBridgeNavigation.goToNotificationSettings().catch(noop),
      ),
    page(DMM_SETTINGS_FAQS, t('DMM.dashboard.callout.tutorial'), icons.faqs, events.walkthrough),
    isRated && page(DMM_FEEDBACK, t('DMM.dashboard.callout.feedback'), icons.feedback, events.feedback),
  ];
  // Conditions that don't hold leave `false` in the list; dropping it keeps the order of the rest.
  return options.filter((known) => known !== false);
};
