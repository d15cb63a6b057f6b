/*
 * Computes the next state of the toast from an action. Visibility and properties change
 * separately, so a toast can be altered unseen or hidden with its content intact.
 */
import type { ToastProps, ToastState, ToastVisibility } from './types.ts';

type ToastAction =
  | { type: 'show' | 'hide' | 'updateProps'; payload?: { props?: ToastProps } }
  | { type: 'updateVisibility'; payload?: { visibility?: ToastVisibility } };

export const toastReducer = (state: ToastState, action: ToastAction): ToastState => {
  switch (action.type) {
    case 'show':
      return { visibility: 'visible', props: { ...action.payload?.props } };
    // Merges where the others replace: the toast is still drawn while it leaves and would lose its
    // texts otherwise.
    case 'hide':
      return { visibility: 'hidden', props: { ...state.props, ...action.payload?.props } };
    case 'updateProps':
      return { ...state, props: { ...action.payload?.props } };
    case 'updateVisibility':
      return { ...state, visibility: action.payload?.visibility ?? 'hidden' };
    default:
      return state;
  }
};
