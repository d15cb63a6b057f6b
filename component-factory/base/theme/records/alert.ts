/*
 * Describes what a brand must state about its alerts and builds the two parts that take the least
 * input: the look of one alert type and the close button. Looks that depend on the type are keyed
 * by it, and sizes and links below the text by breakpoint.
 */
import type { ResponsiveValue, StyleRecord, SxRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeKey, PlainColor, TypographyAppearance, TypographyColorToken } from '../tokens.ts';
import type { LinkAppearance, LinkSize } from './link.ts';

export type AlertType = 'info' | 'success' | 'warning' | 'error' | 'hint';
export type AlertBreakpoint = 'mobile' | 'desktop';
/**
 * Only `hint` may be missing, so whoever looks up a look by type has to cope with undefined for
 * it.
 */
type ByType<T> = Record<Exclude<AlertType, 'hint'>, T> & { hint?: T };

type TextSx = SxRecord & { appearance?: TypographyAppearance; colorToken?: TypographyColorToken };
/**
 * Either one look for all widths or a responsive value; readers have to handle both forms.
 */
type AlertText = TextSx | ResponsiveValue<TextSx>;
type AlertStatus = {
  container: { sx: SxRecord; styles?: StyleRecord };
  icon: { source: IconForm; fill: PlainColor; container: StyleRecord };
};

export type AlertRecord = {
  iconAlignment?: 'top' | 'center';
  iconSize: Record<AlertBreakpoint, ElementSizeKey>;
  base: ByType<AlertStatus>;
  title: AlertText;
  description: AlertText;
  inlineLink: ByType<AlertText>;
  /** `hasVariants`: a link below the text takes the alert's type as its variant. */
  link: { hasVariants: boolean } & Record<AlertBreakpoint, { appearance: LinkAppearance; size: LinkSize; layout?: StyleRecord }>;
  closeButton: { container: StyleRecord; size: ElementSizeKey; appearance: 'primary'; variant: 'light' | 'dark' };
  innerContainer: SxRecord;
  buttons: { container: SxRecord; propsList: readonly { appearance: 'outline' | 'primary' }[]; size: ElementSizeKey };
};

/**
 * The given `sx` is spread last and can replace the relative position. A border goes to `styles`
 * instead, and without one that key is absent.
 */
export const alertStatus = (sx: SxRecord, source: IconForm, fill: PlainColor, border?: string): AlertStatus => ({
  container: { sx: { position: 'relative', ...sx }, ...(border && { styles: { border } }) },
  icon: { source, fill, container: { alignItems: 'center', justifyContent: 'center' } },
});

/**
 * `top` and `right` count from the nearest positioned ancestor, a role that the relative container
 * from `alertStatus` can fill.
 */
export const alertCloseButton = ({ spacing: { s5 } }: BrandTokens): AlertRecord['closeButton'] => ({
  container: { alignItems: 'center', justifyContent: 'center', position: 'absolute', top: s5, right: s5 },
  size: 'xxSmall',
  appearance: 'primary',
  variant: 'light',
});
