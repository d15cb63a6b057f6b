/*
 * Lays out a block of texts and marks and tells them which surface they stand on. The variant goes
 * through the context, so the parts take it from the nearest block and need no prop for it. The
 * parts hang on the exported component as static members.
 */
import { Box, type StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import { TextBlockBadgeCheck, TextBlockBadgeCounter, TextBlockBadgeIcon, TextBlockBadgeTooltip } from './marks.tsx';
import { TextBlockBadgeProvider, type TextBlockBadgeVariant } from './TextBlockBadgeContext.ts';
import { TextBlockBadgeDescription, TextBlockBadgeLink, TextBlockBadgeTitle } from './texts.tsx';
import { type Themed, withBadgeTheme } from './withBadgeTheme.tsx';

export type TextBlockBadgeProps = { variant?: TextBlockBadgeVariant; layout?: StyleRecord; children?: ReactNode };

const Block = ({ variant = 'light', layout, children }: TextBlockBadgeProps & Themed) => (
  <Box styles={layout}>
    <TextBlockBadgeProvider value={variant}>{children}</TextBlockBadgeProvider>
  </Box>
);

/**
 * Needs nothing from the theme, so it isn't wrapped by withBadgeTheme and gets its display name by
 * hand below.
 */
const Body = ({ children }: { children?: ReactNode }) => (
  <Box styles={{ flex: 1, flexDirection: 'column', justifyContent: 'center' }}>{children}</Box>
);

/** Texts beside a small mark. */
export const TextBlockBadge = Object.assign(withBadgeTheme('TextBlockBadge', Block), {
  Title: TextBlockBadgeTitle,
  Description: TextBlockBadgeDescription,
  Link: TextBlockBadgeLink,
  Body: Object.assign(Body, { displayName: 'TextBlockBadge.Body' }),
  Counter: TextBlockBadgeCounter,
  Tooltip: TextBlockBadgeTooltip,
  Icon: TextBlockBadgeIcon,
  Check: TextBlockBadgeCheck,
});
