import { Box, withTheme, type WithTheme } from '@component-factory/base';
import { CarouselNavigationDots, type CarouselNavigationDotsProps } from '#navigation-dots/index.ts';
import { Context } from '#slide-engine/index.ts';

export type CarouselDotsProps = Omit<CarouselNavigationDotsProps, 'numberOfDots' | 'selectedIndex'>;

const Dots = ({ theme, ...dots }: CarouselDotsProps & { theme: WithTheme<'carouselNavigationDots'> }) => {
  const { currentIndex, dataLength, isReady } = Context.useDataContext().state;
  return (
    <Box
      sx={{ mt: 's4' }}
      styles={{ alignItems: 'center', justifyContent: 'center' }}
      style={{ height: theme.carouselNavigationDots.base.size }}
    >
      {isReady && <CarouselNavigationDots {...dots} numberOfDots={dataLength} selectedIndex={currentIndex} />}
    </Box>
  );
};

/** They follow the carousel that they stand in, and have their room before it is ready. */
export const ConnectedCarouselDots = withTheme('carouselNavigationDots')(Dots);
