import { useScreenDimensions } from '@component-factory/base';

/** Of every card: two stand side by side. */
export const useWidgetWidth = () => useScreenDimensions().width / 2 - 26;
