/*
 * Takes the shared account card generator and changes just its corners: small by default, medium
 * at big resolution.
 */
import { accountCardTheme, override } from '@component-factory/base/theme';
import { NavMoreV, NavRight } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const generate = accountCardTheme(tokens, { NavMoreV, NavRight });

/**
 * Borrowing the type of generate keeps the signature the same, so callers pass shadows as they
 * would to the shared one.
 */
export const generateAccountCardTheme: typeof generate = (shadows) =>
  override(generate(shadows), {
    base: {
      default: { wrapper: { borderRadiusLevel: 'small' } },
      bigResolution: { wrapper: { borderRadiusLevel: 'medium' } },
    },
  });
