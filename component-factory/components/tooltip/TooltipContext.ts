import type { SpacingToken, StyleRecord, TooltipVariant } from '@component-factory/base';
import { createContext, type RefObject, use } from 'react';
import type { PopperHandle } from '#popper/index.ts';

/** How the bubble is laid out. */
export type TooltipLayout = {
  /** The room around the texts; "s5" makes the compact form. */
  inset?: SpacingToken;
  /** The compact form and one that opens under a mouse have none. */
  closeButton?: boolean;
  /** Replaces the usual widths. */
  containerSize?: StyleRecord;
  containerStyles?: StyleRecord;
};

export type TooltipContextValue = TooltipLayout & {
  boundaryGap: number;
  variant: TooltipVariant;
  triggerMode: 'press' | 'hover';
  visible: boolean;
  popperRef: RefObject<PopperHandle | null>;
  /** Opens it, for as long as a mouse stays or until the next touch. */
  open: (isByMouse: boolean) => void;
};

export const TooltipContext = createContext<TooltipContextValue>({
  boundaryGap: 16,
  variant: 'light',
  triggerMode: 'press',
  visible: false,
  popperRef: { current: null },
  open: () => {},
});

/** What a tooltip tells its parts. */
export const useTooltipContext = (): TooltipContextValue => use(TooltipContext);
