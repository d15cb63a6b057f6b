import type BottomSheet from '@gorhom/bottom-sheet';
import { type TransitionPhase, useHandler, useSpringValue } from '@component-factory/base';
import { type ComponentRef, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useReducedMotion, useSharedValue } from 'react-native-reanimated';

export type DrawerPhase = Exclude<TransitionPhase, 'INITIAL'>;
export type DrawerEvents = {
  onChange?: (visible: boolean, phase: DrawerPhase) => void;
  /** It has gone, whatever closed it. */
  onClose?: () => void;
};

const FADE = { duration: 280, essential: true };

/** Opens and closes the sheet as its owner and the customer want it, and keeps account of where it stands. */
export const useSheet = ({ visible, openIndex, onChange, onClose }: DrawerEvents & { visible: boolean; openIndex: number }) => {
  const sheet = useRef<ComponentRef<typeof BottomSheet>>(null);
  const [phase, setPhase] = useState<DrawerPhase>(visible ? 'ENTERED' : 'EXITED');
  const animatedIndex = useSharedValue(-1);
  /** Before, it can't be moved. */
  const hasAppeared = () => animatedIndex.get() > -1;
  const isStill = useReducedMotion();
  const opacity = useSpringValue(0, { config: FADE });

  const exit = () => setPhase((latest) => (latest === 'EXITING' ? 'EXITED' : latest)); // it may be wanted again meanwhile
  const close = useHandler(() => {
    setPhase(phase !== 'EXITED' && hasAppeared() ? 'EXITING' : 'EXITED');
    if (isStill) void opacity.start({ to: 0, onRest: exit });
    else sheet.current?.close();
  });
  const open = () => {
    setPhase(hasAppeared() ? 'ENTERED' : 'ENTERING');
    void opacity.start(1);
    sheet.current?.snapToIndex(openIndex);
  };

  const reportPhase = useEffectEvent(() => {
    onChange?.(phase !== 'EXITED', phase);
    if (phase === 'EXITED') onClose?.();
  });
  useEffect(() => {
    if (phase === 'EXITING') Keyboard.dismiss();
    if (phase === 'EXITED') animatedIndex.set(-1);
    reportPhase();
  }, [phase, animatedIndex]);
  const obey = useEffectEvent(() => (visible ? open() : close()));
  // oxlint-disable-next-line react/set-state-in-effect -- the phase follows the sheet, which is moved here
  useEffect(() => obey(), [visible]);

  /** Its movement may end only after it was taken away. */
  const follow = (next: DrawerPhase) => setPhase((latest) => (latest === 'EXITED' ? latest : next));
  const events = {
    animatedIndex,
    onAnimate: (_from: number, to: number) => {
      if (to === -1) follow('EXITING');
    },
    onChange: (index: number) => {
      if (index >= 0) follow('ENTERED');
    },
    onClose: exit,
  };
  return { sheet, events, phase, opacity: isStill ? opacity : 1, isStill, close };
};
