/*
 * Presets of `BaseContainer` that differ in background and safe areas. Most build on
 * `ContainerWhiteGrow`, which turns the `disableSafeArea…` switches into the base's `safeArea…`
 * properties.
 */
import { useDesignSystemTheme } from '#screen-kit/brand/index.ts';
import { BaseContainer, type BaseContainerProps } from './BaseContainer.tsx';
import { HeaderAnimationProvider } from './HeaderAnimationProvider.tsx';

const usePageColor = () => useDesignSystemTheme().colorPalette.color_01[50];

/**
 * The colour is taken out of the properties and checked with `||`, so here an empty or undefined
 * one gives the page colour.
 */
export const ContainerGrow = ({ backgroundColor, ...props }: BaseContainerProps) => {
  const pageColor = usePageColor();
  return <BaseContainer grow {...props} backgroundColor={backgroundColor || pageColor} />;
};

export type SafeContainerProps = BaseContainerProps & { disableSafeAreaTop?: boolean; disableSafeAreaBottom?: boolean };

/** The container of most screens. A property that the caller names, an empty one too, wins over the container's own. */
export const ContainerWhiteGrow = ({ disableSafeAreaTop, disableSafeAreaBottom, ...props }: SafeContainerProps) => (
  <BaseContainer
    grow
    safeAreaTop={!disableSafeAreaTop}
    safeAreaBottom={!disableSafeAreaBottom}
    backgroundColor={usePageColor()}
    {...props}
  />
);
/**
 * The same component under further names: both reserve the top and the bottom inset.
 */
export const ContainerWhiteGrowSafeAreaView = ContainerWhiteGrow;
export const ContainerWhiteGrowFullSafeAreaView = ContainerWhiteGrow;

/** Without a colour of its own what lies behind shows through. */
export const ContainerGrowSafeAreaView = ({ backgroundColor, ...props }: SafeContainerProps) => (
  <ContainerWhiteGrow {...props} backgroundColor={backgroundColor} disableSafeAreaBottom />
);

export const ContainerTransparentGrow = (props: BaseContainerProps) => <BaseContainer grow backgroundColor="transparent" {...props} />;

/**
 * Keeps the page colour unless the caller names another, and drops the bottom inset unless
 * `safeAreaBottom` asks for it.
 */
export const ContainerTransparentGrowSafeAreaView = (props: SafeContainerProps) => <ContainerWhiteGrow {...props} disableSafeAreaBottom />;

/**
 * Uses a fixed white instead of the theme's page colour, and reserves only the top inset.
 */
export const ContainerWhite = (props: BaseContainerProps) => <BaseContainer fullCenter safeAreaTop backgroundColor="white" {...props} />;

/**
 * The provider stands outside the container, so everything within shares one scroll position and
 * title.
 */
export const ContainerWhiteGrowSafeAreaViewWithHeaderAnimationProvider = (props: SafeContainerProps) => (
  <HeaderAnimationProvider>
    <ContainerWhiteGrow {...props} disableSafeAreaBottom />
  </HeaderAnimationProvider>
);
