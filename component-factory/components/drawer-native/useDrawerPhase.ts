import type { TransitionPhase } from '@component-factory/base';
import { type SetStateAction, useEffect, useEffectEvent, useState } from 'react';

export type DrawerPhase = Exclude<TransitionPhase, 'INITIAL'>;
export type DrawerEvents = {
  onChange?: (visible: boolean, phase: DrawerPhase) => void;
  /** It has gone, whatever closed it. */
  onClose?: () => void;
};

/** Where the drawer stands between open and closed; tells its owner of each change. */
export const useDrawerPhase = (
  visible: boolean,
  { onChange, onClose }: DrawerEvents,
): [DrawerPhase, (phase: SetStateAction<DrawerPhase>) => void] => {
  const [phase, setPhase] = useState<DrawerPhase>(visible ? 'ENTERED' : 'EXITED');
  const report = useEffectEvent(() => {
    onChange?.(phase !== 'EXITED', phase);
    if (phase === 'EXITED') onClose?.();
  });
  useEffect(() => report(), [phase]);
  return [phase, setPhase];
};
