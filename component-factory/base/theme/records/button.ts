/*
 * Describes the button's theme record and builds the look of a single state. Measures are keyed by
 * size, while colours and text looks are keyed by surface, appearance and status; `buttonState`
 * makes the innermost entry of that second table.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { ElementSizeKey, PlainColor, PxText, SurfaceVariant, TypographyAppearance } from '../tokens.ts';
import type { TextLook } from './looks.ts';
import type { StyleSlot } from './styleSlot.ts';

export type ButtonSize = 'xxLarge' | 'xLarge' | 'large' | 'medium' | 'small' | 'xSmall';
export type ButtonAppearance = 'primary' | 'outline' | 'ghost';
export type ButtonStatus = 'default' | 'hover' | 'pressed' | 'focused' | 'disabled';

export type ButtonMeasures = {
  container: StyleSlot;
  content: StyleSlot;
  text: { root: { props: { appearance: TypographyAppearance } } };
  textAppearanceUppercase?: TypographyAppearance;
  icon: ElementSizeKey;
  iconMode?: 'inner' | 'full';
  iconMargins: PxText;
  labelGap: PxText;
  lottie: { animation: { root: { styles: { width: PxText; height: PxText } } }; containerProps: StyleRecord };
};

export type ButtonState = {
  /**
   * `buttonState` adds the `web` slot only when web styles are passed; otherwise the key is
   * absent, not undefined.
   */
  container: StyleSlot;
  content: StyleSlot;
  /**
   * `buttonState` writes `numberOfLines: 1` before it spreads the text look, so a value carried by
   * the look would win.
   */
  text: { root: { props: TextLook & { numberOfLines: number } } };
  icon: { root: { styles: { fill: PlainColor } } };
};
export type ButtonStates = Partial<Record<ButtonStatus, ButtonState>>;

export type ButtonRecord = {
  /** The widest that a button of fixed width grows. */
  fixedButtonWidth?: number;
  animations: { fade: { duration: number } };
  size: Partial<Record<ButtonSize, ButtonMeasures>>;
  /**
   * A surface may be missing, but one that is present must list all three appearances, each of
   * which may still lack some statuses.
   */
  variants: Partial<Record<SurfaceVariant, Record<ButtonAppearance, ButtonStates>>>;
};

/** `web` is laid over the button's styles in a page, `content` holds styles of the row of label and icons. */
export const buttonState = (
  styles: StyleRecord,
  fill: PlainColor,
  text: TextLook,
  { web, content = {} }: { web?: StyleRecord; content?: StyleSlot } = {},
): ButtonState => ({
  container: { root: { styles }, ...(web && { web: { styles: web } }) },
  content,
  text: { root: { props: { numberOfLines: 1, ...text } } },
  icon: { root: { styles: { fill } } },
});
