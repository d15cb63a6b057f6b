/*
 * Types the theme record of a header title: one set of measures, and a light and a dark variant
 * that share a shape.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { ElementSizeKey, PlainColor, ShadowToken } from '../tokens.ts';
import type { TextLook } from './looks.ts';

type IconButtonLook = { size: ElementSizeKey; appearance: 'primary-400' | 'primary-500'; iconSource: IconForm };
type VariantLook = {
  container: { backgroundColor: PlainColor };
  containerShadow?: ShadowToken;
  content: { color: PlainColor };
  title: TextLook;
  default: Record<'startIcon' | 'endIcon', IconButtonLook>;
};

export type HeaderTitleRecord = {
  blur: string;
  size: {
    /**
     * The intersection makes the height obligatory and numeric, whatever else the styles hold.
     */
    container: StyleRecord & { height: number };
    content: StyleRecord;
    avatar: ElementSizeKey;
    bottomContainer: StyleRecord;
  };
  light: VariantLook;
  dark: VariantLook;
};
