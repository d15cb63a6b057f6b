import { useScreenDimensions } from '@component-factory/base';

/** The width of a screen from which it counts as a tablet's. */
export const TABLET_WIDTH = 768;
export const NUM_OF_COLUMNS_PHONE = 2;
export const NUM_OF_COLUMNS_TABLET = 4;
/** Between the tiles, and at both edges of the screen. */
export const MARGIN = 16;

export const useGetNumberOfColumns = (): number =>
  useScreenDimensions().width >= TABLET_WIDTH ? NUM_OF_COLUMNS_TABLET : NUM_OF_COLUMNS_PHONE;

export const useGetCompartmentWidth = (): number => {
  const { width } = useScreenDimensions();
  const columns = useGetNumberOfColumns();
  return (width - MARGIN * (columns + 1)) / columns;
};
