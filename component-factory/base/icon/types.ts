import type { FunctionComponent } from 'react';
import type { ColorValue, ElementSizeKey } from '../theme/tokens.ts';

export type IconVersion = 'fill' | 'outline';
/** Path data of each version; an empty or missing one means that the glyph has no such version. */
export type GlyphData = Partial<Record<IconVersion, string>>;

export type IconProps = {
  size?: ElementSizeKey | number | (string & {});
  fill?: ColorValue;
  /** Stroke of the outline version; a negative weight strokes in white. */
  weight?: number;
  version?: IconVersion;
  subContent?: boolean;
  ariaLabel?: string;
};

/** A glyph in one form: a forced version or a factory's preset. */
export type IconForm = FunctionComponent<IconProps>;

/** A glyph of an icon set, as `createIcon` makes it. */
export interface IconComponent extends IconForm {
  Fill: IconForm;
  Outline: IconForm;
  Factory: (defaults: IconProps) => IconForm;
  Versions: Record<IconVersion, boolean>;
}
