/*
 * Binds a part to the badge's theme record and sets its display name. Missing goes to withTheme
 * beside the part, as the notice for a theme that lacks the record.
 */
import { withTheme, type WithTheme } from '@component-factory/base';
import type { ComponentType } from 'react';
import { Typography } from '#typography/index.ts';

export type Themed = { theme: WithTheme<'textBlockBadge'> };

const Missing = () => <Typography>TextBlockBadge theme missing</Typography>;

/** Hands a part the block's record, and names it. */
export const withBadgeTheme = <P extends Themed>(displayName: string, Component: ComponentType<P>) =>
  Object.assign(withTheme('textBlockBadge')(Component, Missing), { displayName });
