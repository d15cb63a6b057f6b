/*
 * Describes the six cards of the tour: which texts each uses, which copy of a page part it lights
 * up, where it is placed and which analytics events go with it. The array order is the tour's
 * order, and WalkthroughPage creates one ref per entry at the same index. The copies are given no
 * ref, since the refs belong to the parts on the page.
 */
import type { WalkthroughStep } from '@vantor/core/widgets/walkthrough';
import type { ReactElement } from 'react';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators as screens } from '#analytics/index.ts';
import { Step1Graph, Step2Widgets, Step3Search, Step4GeneralViewUpperArea, Step5GraphDetails, Step6Menu } from './steps.tsx';

const { walkthrough1, walkthrough2, walkthrough3, walkthrough4 } = DmmFirebaseActionEventsCreators;

/**
 * The callbacks are optional because not every card has an event for each move: the first has no
 * previous, and the last two have no show and borrow the events of walkthrough4.
 */
interface Card extends Pick<WalkthroughStep, 'placement' | 'defaultTopMargin'> {
  /** Of its texts. */
  name: `step${'1IncomeAndOutcome' | '2Widgets' | '3Search' | '4GraphDetails' | '5GraphDetails' | '6Menu'}`;
  /** Lies in the light, over its like on the page. */
  copy: ReactElement;
  /** What is told of it. */
  show?: () => void;
  previous?: () => void;
  next?: () => void;
  close?: () => void;
}

const ABOVE = 'topStart';
const BELOW = 'top-end';

/** The tour's cards in their order: four on the dashboard, then two on the details. */
export const cards: readonly Card[] = [
  {
    name: 'step1IncomeAndOutcome',
    copy: <Step1Graph />,
    placement: ABOVE,
    defaultTopMargin: 32,
    show: screens.walkthrough1,
    next: walkthrough1.next,
    close: walkthrough1.close,
  },
  {
    name: 'step2Widgets',
    copy: <Step2Widgets />,
    placement: ABOVE,
    defaultTopMargin: 32,
    show: screens.walkthrough2,
    ...walkthrough2,
  },
  {
    name: 'step3Search',
    copy: <Step3Search />,
    placement: BELOW,
    defaultTopMargin: 32,
    show: screens.walkthrough3,
    ...walkthrough3,
  },
  {
    name: 'step4GraphDetails',
    copy: <Step4GeneralViewUpperArea />,
    placement: BELOW,
    defaultTopMargin: 32,
    show: screens.walkthrough4,
    previous: walkthrough4.previous,
    close: walkthrough4.close,
  },
  {
    name: 'step5GraphDetails',
    copy: <Step5GraphDetails />,
    placement: ABOVE,
    defaultTopMargin: 12,
    previous: walkthrough4.previous,
  },
  {
    name: 'step6Menu',
    copy: <Step6Menu walkthroughTooltipHighlight />,
    placement: BELOW,
    defaultTopMargin: 12,
    previous: walkthrough4.previous,
    next: walkthrough4.ok,
  },
];
/**
 * Follows the array, whereas FIRST_ON_DETAILS is a fixed 4. Adding or moving a card means
 * adjusting that number too, along with the indexes in WalkthroughPage, the order of refs in
 * DashboardLayout and the step number that Step5GraphDetails compares with.
 */
export const LAST = cards.length - 1;
/** The first card on the details. */
export const FIRST_ON_DETAILS = 4;
