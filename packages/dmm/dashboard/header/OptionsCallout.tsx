import { Box, type ElementSizeKey } from '@component-factory/base';
import * as aurelle from '@component-factory/icons/aurelle';
import * as solenne from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useRef, useState } from 'react';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { HeaderMenu } from '#components/header/HeaderMenu.tsx';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { type OptionRoute, useOptions } from './useOptions.ts';

interface OptionsCalloutProps {
  /** Of the button that opens it. */
  iconSize: ElementSizeKey;
  /** Leads to the host's settings for notifications. */
  hasNotifications?: boolean;
  /** Draws attention to the button. */
  isHighlighted?: boolean;
  /** The button does nothing. */
  isInert?: boolean;
}

const HIGHLIGHT = { size: 32, bg: 'color_01.80', br: 'micro' } as const;

const useIcons = createLook({
  tvq: {
    tags: aurelle.Tag.Outline,
    accounts: aurelle.Account.Outline,
    calendar: aurelle.Calendar.Outline,
    faqs: aurelle.Faqs.Outline,
    feedback: aurelle.Feedback.Outline,
    notifications: aurelle.Notifications.Outline,
  },
  qx: {
    tags: solenne.Tags.Outline,
    accounts: solenne.WalletOpen1.Outline,
    calendar: solenne.Calendar.Outline,
    faqs: solenne.QuestionB.Outline,
    feedback: solenne.EditNew.Outline,
    notifications: solenne.AlertOn.Outline,
  },
} as const);

/** The button of a page's header that opens the finance manager's settings and help. */
export const OptionsCallout = ({ iconSize, hasNotifications = true, isHighlighted = false, isInert = false }: OptionsCalloutProps) => {
  const icons = useIcons();
  const { navigate } = useDmmNavigation();
  const [isOpen, setIsOpen] = useState(false);
  /** Opened once the callout has gone. */
  const chosen = useRef<OptionRoute>(undefined);
  const options = useOptions({
    icons,
    hasNotifications,
    onLeave: () => setIsOpen(false),
    onChoose: (route) => {
      chosen.current = route;
    },
  });

  const { openCallout, closeCallout } = DmmFirebaseActionEventsCreators.generalView;
  const open = () => {
    if (isInert) return;
    openCallout();
    setIsOpen(true);
  };
  const close = () => {
    closeCallout();
    setIsOpen(false);
  };
  const openChosen = () => {
    const route = chosen.current;
    chosen.current = undefined;
    if (route) navigate(route);
  };
  return (
    <HeaderMenu
      items={options}
      isOpen={isOpen}
      onOpen={open}
      onClose={close}
      onAnimationEnd={openChosen}
      iconSize={iconSize}
      isInert={isInert}
    >
      {isHighlighted && <Box styles={{ position: 'absolute' }} sx={HIGHLIGHT} />}
    </HeaderMenu>
  );
};
