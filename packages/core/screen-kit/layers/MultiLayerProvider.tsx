/*
 * Keeps layers in a registry outside React's state and hands the provider a sorted snapshot of the
 * shown ones after a change. The registry itself is the context value and stays the same object,
 * so a change of layers redraws the provider's own views without waking the components that use
 * the context.
 */
import { sortBy } from 'es-toolkit';
import { createContext, type ReactElement, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export type Layer = {
  /**
   * Also the React key. Adding a second layer with the same id replaces the first.
   */
  id: string;
  /** Whether it shows as soon as it is added. */
  show: boolean;
  /** Higher layers lie above lower ones. */
  layer: number;
  /**
   * Called as a plain function while the provider renders, so hooks belong in the component it
   * returns and not in its own body.
   */
  renderLayer: () => ReactElement;
};

type MultiLayerContext = {
  /** The stacking level that the layers start from. */
  setBaseZIndex: (level: number) => void;
  addLayer: (layer: Layer) => void;
  /** Replaces what is drawn; the layer stays shown or hidden. */
  updateLayer: (layer: Layer) => void;
  showById: (id: string) => void;
  getById: (id: string) => Promise<Layer | undefined>;
  hideAndRemoveById: (id: string) => void;
};

const Context = createContext<Partial<MultiLayerContext>>({});

const createRegistry = (draw: (registry: { level: number; layers: readonly Layer[] }) => void): MultiLayerContext => {
  const layers = new Map<string, Layer>();
  // Must agree with the provider's initial state, which is drawn before the first change.
  let level = 1;
  const redraw = () =>
    draw({
      level,
      layers: sortBy(
        [...layers.values()].filter(({ show }) => show),
        ['layer'],
      ),
    });
  // An unknown id changes nothing and causes no redraw.
  const replace = (id: string, change: (layer: Layer) => Layer) => {
    const known = layers.get(id);
    if (!known) return;
    layers.set(id, change(known));
    redraw();
  };
  return {
    setBaseZIndex: (next) => {
      // The sum becomes the zIndex: with a base of 10, a layer of 2 lies at 12.
      level = next;
      redraw();
    },
    addLayer: (layer) => {
      // Takes show from the new layer, unlike updateLayer, so adding a shown layer again can hide
      // it.
      layers.set(layer.id, layer);
      redraw();
    },
    updateLayer: (layer) => replace(layer.id, ({ show }) => ({ ...layer, show })),
    showById: (id) => replace(id, (layer) => ({ ...layer, show: true })),
    // Finds hidden layers too, and resolves to undefined for an unknown id.
    getById: async (id) => layers.get(id),
    hideAndRemoveById: (id) => {
      layers.delete(id);
      redraw();
    },
  };
};

/** Draws layers above all screens. */
export const MultiLayerProvider = ({ children }: { children?: ReactNode }) => {
  const [{ level, layers }, draw] = useState<{ level: number; layers: readonly Layer[] }>({ level: 1, layers: [] });
  // The initializer runs once, so the layers survive later renders of the provider.
  const [registry] = useState(() => createRegistry(draw));
  return (
    <Context value={registry}>
      {children}
      {layers.map(({ id, layer, renderLayer }) => (
        <View key={id} style={[StyleSheet.absoluteFill, { zIndex: level + layer }]}>
          {renderLayer()}
        </View>
      ))}
    </Context>
  );
};

/** Empty outside the provider. */
export const useMultiLayerContext = (): Partial<MultiLayerContext> => useContext(Context);
