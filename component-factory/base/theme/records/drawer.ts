/*
 * Builds the drawer's theme from brand tokens and four handle icons. The defaults name a radius
 * and a spacing for each device family, and those names are keys into the borderRadius and
 * spacings tables of the same record. A new name therefore needs an entry in its table as well as
 * in the type.
 */
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { PlainColor, PxText, ShadowName } from '../tokens.ts';

export type DrawerRadius = 'xSmall' | 'small' | 'medium' | 'large';
/**
 * Adds 'none' to the radius names: a drawer can go without padding, but there is no such key for
 * its corners.
 */
export type DrawerSpacing = 'none' | DrawerRadius;
export type DrawerAppearance = 'primary' | 'secondary';
type DeviceFamily = 'mobile' | 'tablet' | 'laptop';

export type DrawerRecord = {
  defaults: {
    backgroundColor: PlainColor;
    handleHeight: number;
    borderRadius: Record<DeviceFamily, DrawerRadius>;
    spacing: Record<DeviceFamily, DrawerSpacing>;
    spacings: { paddingBottom: PxText };
    handleFill: PlainColor;
    threshold: number;
    appearance: DrawerAppearance;
    position: 'bottom' | 'top' | 'left' | 'right';
    shadow: ShadowName;
  };
  handle: Record<'bar' | 'up' | 'down', { icon: IconForm }>;
  appearances: Record<DrawerAppearance, { backgroundColor: PlainColor }>;
  spacings: Record<DrawerSpacing, { padding: PxText | number; paddingTop: PxText | number }>;
  borderRadius: Record<DrawerRadius, number>;
  DrawerNative: { drawerHandleIcon: IconForm };
};

/**
 * Drawer radius names do not match the brand's: the drawer's small is the brand's xxxSmall, and
 * its large is the brand's small. Spacing medium and large share the s8 padding and differ only on
 * top, where large has 40. The default background repeats the primary appearance's shade, so the
 * two need changing together.
 */
export const drawerTheme = (
  { palette: { color_01: neutral }, spacing, borderRadius }: BrandTokens,
  { bar, up, down, nativeHandle }: Record<'bar' | 'up' | 'down' | 'nativeHandle', IconForm>,
): DrawerRecord => ({
  defaults: {
    backgroundColor: neutral[50],
    handleHeight: 40,
    borderRadius: { mobile: 'small', tablet: 'medium', laptop: 'large' },
    spacing: { mobile: 'small', tablet: 'medium', laptop: 'large' },
    spacings: { paddingBottom: spacing.s8 },
    handleFill: neutral[90],
    threshold: 0.5,
    appearance: 'primary',
    position: 'bottom',
    shadow: 'shadow_06',
  },
  handle: { bar: { icon: bar }, up: { icon: up }, down: { icon: down } },
  appearances: { primary: { backgroundColor: neutral[50] }, secondary: { backgroundColor: neutral[70] } },
  spacings: {
    none: { padding: 0, paddingTop: 0 },
    xSmall: { padding: spacing.s6, paddingTop: spacing.s6 },
    small: { padding: spacing.s7, paddingTop: spacing.s7 },
    medium: { padding: spacing.s8, paddingTop: spacing.s8 },
    large: { padding: spacing.s8, paddingTop: 40 },
  },
  borderRadius: { xSmall: borderRadius.micro, small: borderRadius.xxxSmall, medium: borderRadius.xSmall, large: borderRadius.small },
  DrawerNative: { drawerHandleIcon: nativeHandle },
});
