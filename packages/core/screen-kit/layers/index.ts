export { BesideDialog, DialogView } from './DialogView.tsx';
export { type MultiLayerModalProps } from './MultiLayerModal.tsx';
export { MultiLayerModalContextProvider, useMultiLayerModalContext } from './MultiLayerModalContextProvider.tsx';
export { type Layer, MultiLayerProvider, useMultiLayerContext } from './MultiLayerProvider.tsx';
