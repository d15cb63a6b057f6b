/*
 * Holds the state of the single toast in a reducer and shares it, with the operations on it,
 * through the context. Each operation dispatches an action, the reducer yields the next state, and
 * `Toast` and the users of the context draw from the same value. Properties given to an operation
 * are first merged over the provider's defaults.
 */
import { useValueChangeReaction } from '@component-factory/base';
import { type ReactNode, useMemo, useReducer, useState } from 'react';
import { mergeToastProps } from './mergeToastProps.ts';
import { Toast } from './Toast.tsx';
import { ToastContext } from './ToastContext.ts';
import { toastReducer } from './toastReducer.ts';
import type { ToastContextValue, ToastProps } from './types.ts';

/** Shows one toast at a time above its children. Its own properties are the defaults of every toast. */
export const ToastProvider = ({ children, ...props }: ToastProps & { children?: ReactNode }) => {
  // Keeps the properties of the first render. The provider gets a new object each time, which
  // would otherwise renew the operations with every render.
  const [defaults] = useState<ToastProps>(props);
  const [toast, dispatch] = useReducer(toastReducer, { visibility: 'hidden', props: defaults });

  const operations = useMemo<Omit<ToastContextValue, 'toast'>>(() => {
    const setToast: ToastContextValue['setToast'] = (visibility, given) =>
      dispatch({ type: visibility === 'visible' ? 'show' : 'hide', payload: { props: mergeToastProps(defaults, given) } });
    const updateVisibility: ToastContextValue['updateVisibility'] = (visibility) =>
      dispatch({ type: 'updateVisibility', payload: { visibility } });
    return {
      setToast,
      show: (given) => setToast('visible', given),
      // Leaves the properties alone, so the toast keeps its texts while it slides out.
      hide: () => updateVisibility('hidden'),
      updateProps: (given) => dispatch({ type: 'updateProps', payload: { props: mergeToastProps(defaults, given) } }),
      updateVisibility,
    };
  }, [defaults]);
  // Later properties reach the toast only through this reaction to another vertical edge; it
  // replaces what is shown, but not whether it is shown.
  useValueChangeReaction(props.placement?.vertical, () => operations.updateProps(props));

  const value = useMemo(() => ({ toast, ...operations }), [toast, operations]);
  return (
    <ToastContext value={value}>
      <Toast {...value} />
      {children}
    </ToastContext>
  );
};
