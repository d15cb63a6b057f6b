export { Callout, type CalloutProps } from './Callout.tsx';
export type { CalloutItemData } from './CalloutItem.tsx';
export { CalloutLayer, type CalloutLayerProps } from './CalloutLayer.tsx';
