import { useHandler, useScreenDimensionsSubscription, useValueChangeReaction } from '@component-factory/base';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';

/** What a bubble's `ref` receives. */
export type PopperHandle = { show: () => void; hide: () => void; isOpen: () => boolean };

export type PopperEvents = {
  /** The bubble is there, and begins to appear. */
  onShowStart?: () => void;
  /** It begins to close. */
  onCloseRequest?: () => void;
  /** It has gone. */
  onCloseEnd?: () => void;
};

type PhaseOptions = PopperEvents & {
  ref?: Ref<PopperHandle>;
  visible: boolean;
  /** Milliseconds that a closing bubble takes to disappear. */
  duration: number;
  closesWithScreen: boolean;
};

type Phase = 'closed' | 'opening' | 'shown' | 'closing';

/** Opens and closes a bubble as its owner and the customer want it. */
export const usePopperPhase = ({ ref, visible, duration, closesWithScreen, onShowStart, onCloseRequest, onCloseEnd }: PhaseOptions) => {
  const [phase, setPhase] = useState<Phase>('closed');

  const show = useHandler(() => setPhase((latest) => (latest === 'closed' ? 'opening' : 'shown')));
  const hide = useHandler(() => {
    if (phase === 'shown') onCloseRequest?.();
    setPhase((latest) => (latest === 'closed' ? latest : 'closing'));
  });
  const isOpen = useHandler(() => phase !== 'closed');
  useImperativeHandle(ref, () => ({ show, hide, isOpen }), [show, hide, isOpen]);

  useValueChangeReaction(visible, () => (visible ? show() : hide()), { onMount: true });
  useScreenDimensionsSubscription({
    enabled: closesWithScreen,
    callback: () => {
      onCloseRequest?.();
      setPhase('closed');
    },
  });

  useValueChangeReaction(phase, () => {
    if (phase !== 'opening') return;
    onShowStart?.();
    setPhase('shown');
  });
  const disappear = useEffectEvent(() => {
    setPhase('closed');
    onCloseEnd?.();
  });
  useEffect(() => {
    if (phase !== 'closing') return undefined;
    const timer = setTimeout(() => disappear(), duration);
    return () => clearTimeout(timer);
  }, [phase, duration]);

  return { isOpen: phase !== 'closed', isShown: phase === 'shown', hide };
};
