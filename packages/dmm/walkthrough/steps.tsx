/*
 * Wraps the six parts that the tour lights up, so that the layouts and the cards draw them from
 * the same components. On the page a part gets a ref, by which the tour can find and measure it;
 * the copy on a card is rendered without one. Handlers that a part requires are given as noop.
 * Size and padding should stay the same for both uses, or a copy won't lie exactly over its
 * original.
 */
import { Box, type BoxHandle, type SxColor } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import type { ReactNode, RefObject } from 'react';
import { GraphInfoDetailsViewWrapper } from '#charts/card/GraphInfoDetailsViewWrapper.tsx';
import { Widgets } from '#dashboard/activity/Widgets.tsx';
import { CategoriesCarrousel } from '#dashboard/categories/CategoriesCarrousel.tsx';
import { CalloutHeader } from '#dashboard/header/CalloutHeader.tsx';
import { SearchMoreButtonAnimated } from '#dashboard/search/SearchMoreButtonAnimated.tsx';
import { GeneralViewUpperArea } from '#dashboard/summary/GeneralViewUpperArea.tsx';
import { SegmentControlIncomeExpenses } from '#dashboard/switch/SegmentControlIncomeExpenses.tsx';
import { CategoriesCarrouselType } from '#enums/CategoriesCarrouselType.ts';
import { GraphTabEnum } from '#enums/GraphTabEnum.ts';

// What the tour lights up: parts of the page, and copies of them above it.

export type StepRef = RefObject<BoxHandle | null>;
interface StepProps {
  /** Of the part on the page, which is measured. */
  ref?: StepRef;
}

/**
 * One page colour per look; called while OnPage renders, not once for the module.
 */
const usePageColor = createLook<SxColor>({ tvq: 'color_01.70', qx: 'color_01.50' });

/** On the colour of the page: a copy covers what it lies over. */
const OnPage = ({ ref, children }: StepProps & { children: ReactNode }) => (
  <Box ref={ref} styles={{ flexDirection: 'column' }} sx={{ bg: usePageColor(), pt: 's4' }}>
    {children}
  </Box>
);

export const Step1Graph = ({ ref }: StepProps) => (
  <OnPage ref={ref}>
    <SegmentControlIncomeExpenses
      selectedGraphTabIndex={GraphTabEnum.Expenses}
      onPressSegmentedControl={noop}
      onPressCategoriesLinkList={noop}
    />
    <CategoriesCarrousel type={CategoriesCarrouselType.OUTCOME} />
  </OnPage>
);

export const Step2Widgets = ({ ref }: StepProps) => (
  <OnPage ref={ref}>
    <Widgets isVisible isWalkthrough />
  </OnPage>
);

/**
 * Not wrapped in OnPage, so this Box adds neither the page's colour nor its top padding.
 */
export const Step3Search = ({ ref }: StepProps) => (
  <Box ref={ref} styles={{ flexDirection: 'column' }}>
    <SearchMoreButtonAnimated />
  </Box>
);

export const Step4GeneralViewUpperArea = ({ ref }: StepProps) => (
  <Box ref={ref} styles={{ flexDirection: 'column' }}>
    <GeneralViewUpperArea />
  </Box>
);

/**
 * The margin of 2 applies only on the page during card 4, the first on the details. The copy in
 * cards.tsx passes no stepIndex and so gets 0, as the page does on card 5.
 */
export const Step5GraphDetails = ({ ref, stepIndex = 0 }: StepProps & { stepIndex?: number }) => (
  <Box ref={ref} styles={{ flexDirection: 'column', marginTop: stepIndex === 4 ? 2 : 0 }}>
    <GraphInfoDetailsViewWrapper hideGraphInfoMainValue hideGraphSelectorWeek />
  </Box>
);

/**
 * The highlight is a required choice because the two uses differ: the copy is highlighted
 * throughout, the one on the page only once the chart's card is past.
 */
export const Step6Menu = ({ ref, walkthroughTooltipHighlight }: StepProps & { walkthroughTooltipHighlight: boolean }) => (
  <Box ref={ref}>
    <CalloutHeader disabledOnPress walkthroughTooltipHighlight={walkthroughTooltipHighlight} />
  </Box>
);
