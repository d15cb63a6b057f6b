import type { ElementSizeKey, StyleRecord, ToastStatus } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { ButtonProps } from '#button/index.ts';

export type ToastProps = {
  title?: string;
  description?: string;
  /** Drawn under the two texts. */
  bottomContent?: ReactNode;
  feedbackStatus?: ToastStatus;
  /** Shows how much of its time has gone. */
  progressBar?: boolean;
  /** Milliseconds until it hides; the theme's time unless positive. */
  dismissTimer?: number;
  /** Called when the user has swiped it away. */
  onHide?: () => void;
  zIndex?: number;
  placement?: { vertical?: 'top' | 'bottom'; horizontal?: string };
  /** The element size that it keeps off the screen's edge. */
  offset?: ElementSizeKey;
  containerStyles?: StyleRecord;
  actionButtonProps?: Omit<ButtonProps, 'children'> & { label: string };
  /** An `onEnd` takes over what happens when its time is up: hiding it, too. */
  events?: { onEnd?: () => void; onPause?: () => void; onResume?: () => void };
};

export type ToastVisibility = 'visible' | 'hidden';
export type ToastState = { visibility: ToastVisibility; props: ToastProps };

export type ToastContextValue = {
  toast: ToastState;
  setToast: (visibility: ToastVisibility, props?: ToastProps) => void;
  show: (props?: ToastProps) => void;
  hide: () => void;
  /** Changes what it shows, and not whether it is shown. */
  updateProps: (props?: ToastProps) => void;
  updateVisibility: (visibility?: ToastVisibility) => void;
};
