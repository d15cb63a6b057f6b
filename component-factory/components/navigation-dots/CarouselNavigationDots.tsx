import { Box, type CarouselDotType, withTheme, type WithTheme } from '@component-factory/base';
import { useState } from 'react';
import { computeDotsLayout } from './computeDotsLayout.ts';
import { NavigationDot, type NavigationDotProps } from './NavigationDot.tsx';

type CustomDot = {
  /** Counts the placeholders before the first item, too. */
  index: number;
  type: CarouselDotType;
} & NavigationDotProps['icon'];

export type CarouselNavigationDotsProps = {
  numberOfDots?: number;
  selectedIndex?: number;
  /** The surface that they stand on. */
  variant?: 'light' | 'dark';
  customDots?: readonly CustomDot[];
};

const Dots = ({
  theme: { carouselNavigationDots: theme },
  numberOfDots = 0,
  selectedIndex,
  variant,
  customDots,
}: CarouselNavigationDotsProps & { theme: WithTheme<'carouselNavigationDots'> }) => {
  const [before, remember] = useState(0);
  const { dots, selected, first, width } = computeDotsLayout({
    numberOfDots,
    selectedIndex: selectedIndex || 0,
    first: before,
    base: theme.base,
  });
  if (first !== before) remember(first);
  return (
    <Box styles={{ alignItems: 'center', justifyContent: 'center' }} style={{ width }}>
      {dots.map(({ size, hidden }, position) => {
        const { type = 'circle', ...icon } = customDots?.find(({ index }) => index === position) ?? {};
        return (
          <NavigationDot
            // oxlint-disable-next-line react/no-array-index-key -- a dot is known by its place
            key={position}
            theme={theme}
            size={size}
            selected={position === selected}
            type={hidden ? 'hidden' : type}
            variant={variant}
            icon={icon}
          />
        );
      })}
    </Box>
  );
};

/** One dot for each page, the current one marked. */
export const CarouselNavigationDots = withTheme('carouselNavigationDots')(Dots);
