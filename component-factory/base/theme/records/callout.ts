/*
 * Types the callout's theme record and builds its animation part. In an appearance, `divider` sits
 * on the same level as the status names, so code that walks the keys must tell them apart.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { PlainColor, ShadowToken, TypographyAppearance, TypographyColorToken } from '../tokens.ts';

export type CalloutAppearance = 'primary' | 'secondary' | 'tertiary';
export type CalloutStatus = 'default' | 'disabled' | 'hover' | 'pressed' | 'selected';

export type CalloutItem = {
  icon: { fill: PlainColor };
  content: { backgroundColor: PlainColor; shadow: Partial<ShadowToken> };
  typographyColorToken: TypographyColorToken;
};

export type CalloutRecord = {
  animation: {
    overlay: { duration: number };
    contentArea: { scaleY: { duration: number }; opacity: { duration: number; delay: { in: number; out: number } } };
  };
  size: {
    listItem: StyleRecord;
    listItemInnerContainer: StyleRecord;
    contentArea: StyleRecord;
    titleMargin: number;
    textAppearance: TypographyAppearance;
  };
  appearances: Record<CalloutAppearance, { divider: { borderColor: PlainColor } } & Record<CalloutStatus, CalloutItem>>;
};

/**
 * Only the overlay and the vertical scale follow `duration`. The opacity always takes 200, and
 * waits 100 on the way in but not on the way out.
 */
export const calloutAnimation = (duration: number): CalloutRecord['animation'] => ({
  overlay: { duration },
  contentArea: { scaleY: { duration }, opacity: { duration: 200, delay: { in: 100, out: 0 } } },
});
