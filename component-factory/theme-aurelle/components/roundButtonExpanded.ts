/*
 * Wraps the shared expanded round button builder, fixing the tokens and leaving the shadow to the
 * caller.
 */
import { roundButtonExpandedTheme, type ShadowToken } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const generateRoundButtonExpandedTheme = ({ shadow }: { shadow: ShadowToken }) => roundButtonExpandedTheme(tokens, shadow);
