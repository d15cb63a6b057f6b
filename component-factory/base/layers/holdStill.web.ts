import type { BoxHandle } from '#box/BoxHandle.ts';

/**
 * The `ref` of a frame through which something comes in from outside. A browser scrolls even what hides its overflow to what
 * takes the focus: a drawer on its way would stay too high.
 */
export const holdStill = (box: BoxHandle | null): (() => void) | undefined => {
  const frame: unknown = box?.getAnimatableRef();
  if (!(frame instanceof HTMLElement)) return undefined;
  const scrollBack = ({ target }: Event) => {
    if (target instanceof Element && (target === frame || target.parentElement === frame)) target.scrollTo(0, 0);
  };
  frame.addEventListener('scroll', scrollBack, true);
  return () => frame.removeEventListener('scroll', scrollBack, true);
};
