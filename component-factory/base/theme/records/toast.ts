/*
 * Shapes the look and motion of a toast and builds those parts that need little from a brand.
 * `toastTexts` and `toastAnimations` are functions because their results depend on appearances or
 * brand sizes, while the end content is one constant object shared by its users. `ToastRecord`
 * types the pieces, so they fit together when a whole record is put together.
 */
import type { StyleRecord, Sx, SxRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeKey, PlainColor, TypographyAppearance } from '../tokens.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

export type ToastStatus = 'success' | 'error' | 'warning' | 'neutral';
type Slide = { duration: number; value: { idle: number; active: number } };

export type ToastRecord = {
  container: { sx: Sx; animationHeight: number };
  startContent: {
    size: ElementSizeKey;
    icon: ComposedElementLook;
    /** The countdown around the icon. */
    circularProgressBar: { size: number; backgroundColor: PlainColor; variant: 'dark'; lineCap: 'round'; thickness: number };
    container: { sx: SxRecord; progressSx: SxRecord };
  };
  middleContent: { container: StyleRecord; title: TextLook; description: TextLook };
  endContent: { container: StyleRecord; button: { size: ElementSizeKey; appearance: 'outline'; variant: 'dark' } };
  /**
   * The intersection makes `icon.source` mandatory here, so a status cannot be added without
   * saying which icon it shows.
   */
  feedbackStatus: Record<ToastStatus, { icon: ComposedElementLook & { icon: { source: IconForm } } }>;
  animations: { dismissTimer: number; fade: Slide; translateY: Slide };
};

export const toastTexts = (title: TypographyAppearance, description: TypographyAppearance) => {
  // Title and description pass through the same helper, so they differ in appearance alone.
  const text = (appearance: TypographyAppearance): TextLook => ({
    colorsLevel: 'backDarkPrimary',
    appearance,
    numberOfLines: 2,
    styles: { textAlign: 'left' },
  });
  return { title: text(title), description: text(description) };
};

export const toastEnd: ToastRecord['endContent'] = {
  container: { marginLeft: 'auto' },
  button: { size: 'small', appearance: 'outline', variant: 'dark' },
};

/**
 * The active offset is the height of a `big` element plus the `s8` step: with 64 and 32 it would
 * be 96. It takes `spacingNumeric` because a spacing text such as '32px' would be joined to the
 * number instead of added.
 */
export const toastAnimations = ({ elementSize, spacingNumeric }: BrandTokens): ToastRecord['animations'] => ({
  dismissTimer: 3000,
  fade: { duration: 500, value: { idle: 0, active: 1 } },
  translateY: { duration: 500, value: { idle: 0, active: elementSize.big.container + spacingNumeric.s8 } },
});
