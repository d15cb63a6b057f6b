import type { RefObject } from 'react';
import type { ButtonExpandedHandle } from './useExpansion.ts';

/** For a scroll view: the button takes less room while the page moves. */
export const useFoldWhileScrolling = (button: RefObject<ButtonExpandedHandle | null>) => {
  const collapse = () => button.current?.collapse();
  const expand = () => button.current?.expand();
  return { onScrollBeginDrag: collapse, onMomentumScrollBegin: collapse, onScrollEndDrag: expand, onMomentumScrollEnd: expand };
};
