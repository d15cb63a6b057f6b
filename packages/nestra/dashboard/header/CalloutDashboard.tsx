/*
 * Builds the dashboard's menu from what the customer can do: an entry appears when its route can
 * be opened and its own condition holds. Pressing one runs its action and closes the menu. Entries
 * that lead to a page leave their navigation with useAfterClosing, which learns from the menu's
 * onAnimationEnd that the closing is over; the tour starts at once through the callback from the
 * parent. Icons depend on the brand.
 */
import type { IconForm } from '@component-factory/base';
import * as aurelle from '@component-factory/icons/aurelle';
import * as solenne from '@component-factory/icons/solenne';
import { createLook, MenuCallout } from '@vantor/core/screen-kit';
import { compact } from 'es-toolkit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useAfterClosing } from '#components/useAfterClosing.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { selectAccountsWithoutNestra } from '#state/selectors.ts';

const { NESTRA_VALIDATE_ACCOUNTS, NESTRA_WALKTHROUGH, NESTRA_FAQS, NESTRA_FEEDBACK } = NestraPaths;
/**
 * The tour's route isn't here: its entry calls enableWalkthrough instead of navigating.
 */
type Destination = typeof NESTRA_VALIDATE_ACCOUNTS | typeof NESTRA_FAQS | typeof NESTRA_FEEDBACK;

const events = NestraFirebaseActionEventsCreators.callout;

const useIcons = createLook({
  tvq: {
    create: aurelle.Nestra.Outline,
    walkthrough: aurelle.FingerRight.Outline,
    faqs: aurelle.Faqs.Outline,
    feedback: aurelle.Feedback.Outline,
  },
  qx: {
    create: solenne.RPlus.Outline,
    walkthrough: solenne.PiggyAddCoin.Outline,
    faqs: solenne.Question.Outline,
    feedback: solenne.Star.Outline,
  },
});

interface CalloutDashboardProps {
  /** Opens the tour of the dashboard. */
  enableWalkthrough: () => void;
  disabled?: boolean;
}

/** The dashboard's menu. */
export const CalloutDashboard = ({ enableWalkthrough, disabled = false }: CalloutDashboardProps) => {
  const { t } = useTranslation();
  const { navigate, canOpen } = useNestraNavigation();
  const hasFreeAccount = useSelector(selectAccountsWithoutNestra).length > 0;
  // Compared with true, so a configuration that hasn't been loaded counts as not allowed.
  const allowFeedback = useSelector(({ appState }: NestraRootState) => appState.nestra.journeyConfiguration?.allowFeedback === true);
  const icons = useIcons();
  const [visible, setVisible] = useState(false);
  const { choose, onCloseEnd } = useAfterClosing();

  const open = () => {
    // While disabled the button still shows, but a press neither opens the menu nor reports a
    // view.
    if (disabled) return;
    NestraFirebaseScreenEventsCreators.callout();
    setVisible(true);
  };
  const entry = (title: string, iconSource: IconForm, act: () => void) => ({
    title,
    iconSource,
    // The action runs before the menu is told to close, so a chosen page is noted by the time the
    // closing ends.
    onPress: () => {
      act();
      setVisible(false);
    },
  });
  // Gives false for a route that can't be opened, which compact drops from the list below.
  const page = (route: Destination, title: string, icon: IconForm, report?: () => void) =>
    canOpen(route) &&
    entry(title, icon, () => {
      report?.();
      choose(() => navigate(route));
    });
  const seeTour = () => {
    events.walkthroughAgain();
    enableWalkthrough();
  };
  // The menu is handed the entries in this order, without gaps where a condition fails.
  const items = compact([
    hasFreeAccount && page(NESTRA_VALIDATE_ACCOUNTS, t('nestra.dashboard.callout.create'), icons.create, events.createAccount),
    canOpen(NESTRA_WALKTHROUGH) && entry(t('nestra.dashboard.callout.walkthrough'), icons.walkthrough, seeTour),
    page(NESTRA_FAQS, t('nestra.dashboard.callout.faqs'), icons.faqs, events.faqs),
    allowFeedback && page(NESTRA_FEEDBACK, t('nestra.dashboard.callout.feedback'), icons.feedback),
  ]);
  return (
    <MenuCallout
      itemsCallout={items}
      visible={visible}
      onShowCallout={open}
      onHideCallout={() => setVisible(false)}
      onAnimationEnd={onCloseEnd}
    />
  );
};
