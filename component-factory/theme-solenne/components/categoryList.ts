/*
 * Wraps the shared category list generator and overrides the item's paddings, width and title
 * looks. The lower title takes its colour from look.note.
 */
import { categoryListTheme, override } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const generate = categoryListTheme(tokens);
const { s7 } = tokens.spacing;

/**
 * Typed as typeof generate, so callers see the same signature as the generator it wraps.
 */
export const generateCategoryListTheme: typeof generate = (look) =>
  override(generate(look), {
    item: {
      size: {
        containerProps: { paddingLeft: s7, paddingRight: s7, width: 327 },
        middleContent: { title: { appearance: 'microcopy-100-02' } },
        middleContentBottom: {
          title: { appearance: 'microcopy-100-02', colorToken: look.note },
        },
      },
    },
  });
