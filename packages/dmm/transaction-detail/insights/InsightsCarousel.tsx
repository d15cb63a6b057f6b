import { Box, type SpacingToken, useScreenDimensions } from '@component-factory/base';
import { describeFailure } from '@vantor/core/effects';
import { useFetchOnDependencyUpdate } from '@vantor/core/loading';
import { withMultiApp } from '@vantor/core/screen-kit';
import { ReanimatedCarousel } from '@vantor/core/widgets/animated-carousel';
import { SkeletonLight } from '@vantor/core/widgets/skeletons';
import { difference } from 'es-toolkit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { DMMService } from '#service/DMMService.ts';
import type { TransactionInsight } from '#service/replies/transactions.ts';
import { selectSelectedCycleContextId } from '#state/cycles/selectors.ts';
import { InsightCard } from './InsightCard.tsx';

interface InsightsCarouselProps {
  brandId?: string;
  brandLogo?: string;
  cycleId?: string;
}

interface BrandProps {
  spacings: { top: SpacingToken; bottom: SpacingToken };
}

type CoreProps = InsightsCarouselProps & BrandProps;

/** Of transactions without a merchant. */
const NO_BRAND = '1';
const GAP = 16;
/** Until the cards are measured. */
const FIRST_HEIGHT = 300;
/** Seconds that a card stays. */
const USUAL_DURATION = 5;

/** What there is to tell, without what the customer has closed. */
const useInsights = ({ brandId, cycleId }: InsightsCarouselProps) => {
  const contextId = useSelector(selectSelectedCycleContextId);
  const [closed, setClosed] = useState<readonly TransactionInsight[]>([]);
  const read = async () => {
    try {
      return (await DMMService.getTransactionInsights({ contextId, cycleIds: cycleId ? [cycleId] : [], brandId })).insights;
    } catch (error) {
      console.log('Error fetching insights: ', describeFailure(error));
      throw error;
    }
  };
  const { data = [], isLoading } = useFetchOnDependencyUpdate(read, [brandId, contextId, cycleId].join());
  const close = (insight: TransactionInsight) => setClosed((others) => [...others, insight]);
  return { insights: difference(data, closed), isLoading, close };
};

const Insights = ({ spacings, ...props }: CoreProps) => {
  const { insights, isLoading, close } = useInsights(props);
  const { width } = useScreenDimensions();
  const [height, setHeight] = useState(0);
  const [first] = insights;
  if (!isLoading && !first) return null;

  const drawCard = (insight: TransactionInsight) => (
    <InsightCard
      insight={insight}
      brandLogo={props.brandLogo}
      isDisplayedAlone={insights.length === 1}
      onClose={() => close(insight)}
      onLayout={(measured) => setHeight((tallest) => Math.max(tallest, measured))}
    />
  );
  const draw = () => {
    if (isLoading) return <SkeletonLight width={width - 2 * GAP} height={83} marginLeft={GAP} borderRadius={GAP} />;
    if (first && insights.length === 1) return <Box sx={{ ml: 's6' }}>{drawCard(first)}</Box>;
    return (
      <ReanimatedCarousel
        data={insights}
        itemDimensions={{ width: width - GAP, height: height || FIRST_HEIGHT }}
        spaceBetweenItems={GAP}
        loop
        autoPlay
        autoPlayInterval={(first?.duration || USUAL_DURATION) * 1000}
      >
        {drawCard}
      </ReanimatedCarousel>
    );
  };
  return <Box sx={{ mt: spacings.top, mb: spacings.bottom }}>{draw()}</Box>;
};

const InsightsCarouselCore = (props: CoreProps) => props.brandId && props.brandId !== NO_BRAND && <Insights {...props} />;

const InsightsCarouselTvq = (props: InsightsCarouselProps) => <InsightsCarouselCore {...props} spacings={{ top: 's7', bottom: 's8' }} />;
const InsightsCarouselQx = (props: InsightsCarouselProps) => <InsightsCarouselCore {...props} spacings={{ top: 'sN6', bottom: 's8' }} />;

/** What the bank has noticed about the transaction's merchant. */
export const InsightsCarousel = withMultiApp({ tvq: InsightsCarouselTvq, qx: InsightsCarouselQx });
