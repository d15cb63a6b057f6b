import type { BoxHandle, StyleRecord } from '@component-factory/base';
import type { CoachMarkProps } from '@component-factory/components';
import type { ReactElement, RefObject } from 'react';

/** One card of a tour. */
export type WalkthroughStep = Pick<CoachMarkProps, 'title' | 'description' | 'leftButton' | 'rightButton'> & {
  /** The copy that is drawn in the spotlight, over its target. */
  element?: ReactElement;
  /** The target, measured on the screen; without one there is no spotlight. */
  boxRef?: RefObject<Pick<BoxHandle, 'measure'> | null>;
  /** With "top", "top-start" and "top-end" the card stands below the target, else above it. */
  placement?: CoachMarkProps['arrowPlacement'] | 'top-start' | 'top-end';
  /** Between the target and the card. */
  defaultTopMargin?: number;
  coachMarkProps?: Pick<CoachMarkProps, 'indexLabel'> & {
    hideArrow?: boolean;
    /** A fixed place and width of the card. */
    styles?: Pick<StyleRecord, 'top' | 'left' | 'right' | 'width'>;
  };
  /** A lit box in a fixed place, instead of a measured target. */
  highlightProps?: StyleRecord;
};
