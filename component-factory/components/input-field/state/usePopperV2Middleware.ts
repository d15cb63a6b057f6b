import type { ElementSizeKey } from '@component-factory/base';
import { useInputFieldTheme } from './useInputFieldTheme.ts';

type Anchored = { anchor: { height: number } };

/** Lets a popup hang from a field's box, not from the room for messages under it. */
export const usePopperV2Middleware = ({ size, offsetY = 1 }: { size: ElementSizeKey; offsetY?: number }) => {
  const { spaceBetween } = useInputFieldTheme()({ size }).size;
  return <M extends Anchored>({ measurements }: { isVisible: boolean; measurements: M }): M => {
    const { anchor } = measurements;
    return { ...measurements, anchor: { ...anchor, height: anchor.height - spaceBetween - offsetY } };
  };
};
