/*
 * Describes the coach mark's theme and works out how its arrow is laid out for a given placement.
 * The outer function is called once with a brand's sizes and returns the function stored in the
 * record as getThemeByArrow. A placement is split into a side, which sets rotation, direction and
 * depth, and an optional Start or End, which sets the alignment along that side.
 */
import type { StyleRecord, SxRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import { ElementSizeObject } from '../blocks/index.ts';
import type { ColorToken, ElementSizeKey } from '../tokens.ts';
import type { PlainTextLook } from './tooltip.ts';

const ROTATIONS = { top: 0, right: 90, bottom: 180, left: 270 };
/**
 * The reversed directions start from the far end, so children in the same order put the first one
 * at the bottom or on the right.
 */
const DIRECTIONS = { top: 'column', right: 'row-reverse', bottom: 'column-reverse', left: 'row' } as const;
const SIDES = ['top', 'right', 'bottom', 'left'] as const;

export type CoachMarkPlacement = (typeof SIDES)[number] | `${(typeof SIDES)[number]}${'Start' | 'End'}`;
export type CoachMarkVariant = 'dark' | 'light';

type ArrowLayout = {
  arrowRotationContainer: { styles: StyleRecord };
  mainFlexDirection: 'column' | 'column-reverse' | 'row' | 'row-reverse';
  arrowContainer: { sx: SxRecord };
};
type VariantLook = {
  card: { sx: { bg: ColorToken } };
  texts?: { color: ColorToken };
  idxLabel: { color: ColorToken };
  button?: { variant: 'dark' };
  closeButton?: { variant?: 'dark'; appearance?: 'secondary' };
};

export type CoachMarkRecord = {
  size: {
    arrowIcon: IconForm;
    button: { size: ElementSizeKey };
    buttonSecondary: { appearance: 'ghost' };
    card: { sx: SxRecord };
    closeButton: { size: ElementSizeKey; iconWeight?: number; sx: SxRecord };
    description: PlainTextLook;
    footerContainer: { sx: SxRecord };
    indexLabel: PlainTextLook & { placement: 'header' | 'footer' };
    title: PlainTextLook;
  };
  variant: Record<CoachMarkVariant, VariantLook>;
  /** Without a placement there is no arrow. */
  getThemeByArrow: (placement?: CoachMarkPlacement) => Partial<ArrowLayout>;
};

/**
 * Padding runs along the arrow's side and the depth across it. For 'bottomEnd' the side is bottom,
 * so the arrow turns 180 degrees, padding goes to ph, h takes the depth, w is 'auto' and the
 * content is pushed to flex-end.
 */
export const coachMarkArrow =
  (padding: ElementSizeKey, arrow: ElementSizeKey): CoachMarkRecord['getThemeByArrow'] =>
  (placement) => {
    // No side's name begins with another's, so the order of SIDES does not affect the match.
    const side = SIDES.find((name) => placement?.startsWith(name));
    // A string that begins with no known side also ends here and gives no arrow, so the lookups
    // below always have a valid key.
    if (placement === undefined || side === undefined) return {};
    const alignment = placement.endsWith('Start') ? 'flex-start' : placement.endsWith('End') ? 'flex-end' : 'center';
    const isVertical = side === 'top' || side === 'bottom';
    // Half the element's size, because the arrow takes up only half of its square box across the
    // side.
    const depth = ElementSizeObject[arrow] / 2;
    return {
      arrowRotationContainer: { styles: { transform: `rotate(${ROTATIONS[side]}deg)` } },
      mainFlexDirection: DIRECTIONS[side],
      arrowContainer: {
        sx: {
          flexDirection: isVertical ? 'row' : 'column',
          ph: isVertical ? padding : 0,
          pv: isVertical ? 0 : padding,
          justifyContent: alignment,
          alignItems: side === 'top' || side === 'left' ? 'flex-start' : 'flex-end',
          h: isVertical ? depth : 'auto',
          w: isVertical ? 'auto' : depth,
        },
      },
    };
  };
