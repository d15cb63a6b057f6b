/*
 * Picks the width, side spacing and direction of the card from the screen's current width. The
 * hook looks up the first class wide enough and lays its styles over a column default.
 */
import { type ElementSizeKey, type SxRecord, useScreenDimensions } from '@component-factory/base';

const inner = (side: ElementSizeKey): SxRecord => ({ width: '100%', ph: side });
const outer = (side: ElementSizeKey, width: number): SxRecord => ({ width, mh: side });

/** Each holds up to a width of the screen. */
const WIDTH_CLASSES: readonly (readonly [upTo: number, styles: SxRecord])[] = [
  [479, inner('xxxSmall')],
  [575, inner('xSmall')],
  [767, outer('xxxSmall', 540)],
  [991, outer('xSmall', 720)],
  [1199, outer('xxxSmall', 960)],
  [1439, { ...outer('xSmall', 1152), flexDirection: 'row' }],
  [Infinity, { ...outer('small', 1372), flexDirection: 'row' }],
];

/** How wide the card is on this screen. */
export const useAuthenticatorStyles = (): SxRecord => {
  const { width } = useScreenDimensions();
  // The order must stay ascending, as the first match wins: 800 passes 767 and stops at 991, so
  // the card is 720 wide.
  const [, styles] = WIDTH_CLASSES.find(([upTo]) => width <= upTo) ?? [];
  return { flexDirection: 'column', ...styles, bg: 'color_01.50' };
};
