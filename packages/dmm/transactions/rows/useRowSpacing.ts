import { useScreenDimensions } from '@component-factory/base';
import { NARROW_SCREEN } from '#constants/limits.ts';

const USUAL = { margin: 's7', gap: 12 } as const;
const NARROW = { margin: 's6', gap: 8 } as const;

/** The space beside a row, and in points between its icon, its texts and its amount. On a narrow screen long words need the room. */
export const useRowSpacing = () => (useScreenDimensions().width < NARROW_SCREEN ? NARROW : USUAL);
