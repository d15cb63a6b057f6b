export { CarouselNavigationDots, type CarouselNavigationDotsProps } from './CarouselNavigationDots.tsx';
export { computeDotsLayout } from './computeDotsLayout.ts';
export { NavigationDot } from './NavigationDot.tsx';
