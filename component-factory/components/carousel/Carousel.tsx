import { Box } from '@component-factory/base';
import { ReactSlipAndSlide, type ReactSlipAndSlideProps } from '#slide-engine/index.ts';
import { type CarouselDotsProps, ConnectedCarouselDots } from './ConnectedCarouselDots.tsx';

export type CarouselProps<T> = Omit<ReactSlipAndSlideProps<T>, 'children'> & { dots?: 'none' | CarouselDotsProps };

/** Slides to drag, and a row of dots that shows which one rests. */
export const Carousel = <T,>({ dots, ...slides }: CarouselProps<T>) => (
  <Box styles={{ flexDirection: 'column' }} style={{ width: slides.containerWidth ?? '100%' }}>
    <ReactSlipAndSlide {...slides}>{dots !== 'none' && slides.data.length > 1 && <ConnectedCarouselDots {...dots} />}</ReactSlipAndSlide>
  </Box>
);
