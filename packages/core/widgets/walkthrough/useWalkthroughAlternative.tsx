import { useFocusEffect } from '@react-navigation/native';
import { cloneElement, type ComponentProps, isValidElement, useCallback, useMemo } from 'react';
import { useMultiLayerContext } from '#screen-kit/layers/index.ts';
import { WalkthroughLayer, type WalkthroughProps } from './WalkthroughLayer.tsx';

type LayerProps = ComponentProps<typeof WalkthroughLayer>;

const ID = 'walkthrough';
const BASE_LEVEL = 10;

const createTour = (layers: ReturnType<typeof useMultiLayerContext>) => {
  let isOwn = false;

  const hideWalkthrough = () => {
    isOwn = false;
    layers.hideAndRemoveById?.(ID);
  };
  const hasStep = ({ steps, currentStepIndex = 0 }: WalkthroughProps) => currentStepIndex in steps;
  const end = ({ closeButton }: WalkthroughProps) => {
    hideWalkthrough();
    closeButton?.onPress();
  };
  const showWalkthrough = (props: WalkthroughProps) => {
    if (!hasStep(props)) return end(props);
    isOwn = true;
    layers.setBaseZIndex?.(BASE_LEVEL);
    layers.addLayer?.({ id: ID, show: false, layer: 1, renderLayer: () => <WalkthroughLayer {...props} /> });
    layers.showById?.(ID);
    return undefined;
  };
  const change = async (next: Partial<LayerProps>) => {
    const layer = await layers.getById?.(ID);
    const element = layer?.renderLayer();
    if (!layer || !isValidElement<LayerProps>(element)) return;
    const props = { ...element.props, ...next };
    if (hasStep(props)) layers.updateLayer?.({ ...layer, renderLayer: () => cloneElement(element, next) });
    else end(props);
  };
  return {
    showWalkthrough,
    hideWalkthrough,
    /** The steps stay those that the tour was shown with. */
    setCurrentStep: (currentStepIndex: number) => change({ currentStepIndex, isContentHidden: false }),
    /** Leaves the dimmed screen, until the next step. */
    hideElements: () => change({ isContentHidden: true }),
    leave: () => isOwn && hideWalkthrough(),
  };
};

/** A guided tour over the screen, which goes with that screen. */
export const useWalkthroughAlternative = () => {
  const layers = useMultiLayerContext();
  const { leave, ...tour } = useMemo(() => createTour(layers), [layers]);
  useFocusEffect(useCallback(() => () => void leave(), [leave]));
  return tour;
};
