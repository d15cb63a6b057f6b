export { BaseContainer, type BaseContainerProps } from './BaseContainer.tsx';
export { BaseContainerConstants } from './BaseContainerConstants.ts';
export {
  ContainerGrow,
  ContainerGrowSafeAreaView,
  ContainerTransparentGrow,
  ContainerTransparentGrowSafeAreaView,
  ContainerWhite,
  ContainerWhiteGrow,
  ContainerWhiteGrowFullSafeAreaView,
  ContainerWhiteGrowSafeAreaView,
  ContainerWhiteGrowSafeAreaViewWithHeaderAnimationProvider,
} from './containers.tsx';
export { DashboardContainer } from './DashboardContainer.tsx';
export { HeaderAnimationProvider, useHeaderAnimationContext } from './HeaderAnimationProvider.tsx';
export { InterstitialContainer } from './InterstitialContainer.tsx';
