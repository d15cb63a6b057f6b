/*
 * Builds the record for a list of transactions: the item's image, containers and texts, and the
 * title above the list. `transactionListTheme` takes its input in two calls, first the brand's
 * tokens with the menu image, then the shadow and the note colour. Layout and text styles are
 * fixed here, so brands differ through their tokens and these arguments.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeKey, ShadowToken, TypographyColorToken } from '../tokens.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

/**
 * Shared by the middle and the end of an item, so both sides hold a title and a description in a
 * container.
 */
type Texts = { containerProps: StyleRecord; title: TextLook; description: TextLook };

export type TransactionListRecord = {
  item: {
    menuImage: ComposedElementLook;
    size: {
      /**
       * A bare number, unlike the margins below, which use the brand's spacing texts with their
       * unit.
       */
      borderRadius: number;
      shadow: ShadowToken;
      containerProps: StyleRecord;
      startContent: { containerProps: StyleRecord };
      middleContent: Texts;
      endContent: { containerProps: StyleRecord; typography: Texts; checkbox: ElementSizeKey };
    };
  };
  list: { title: { text: TextLook; containerProps: StyleRecord } };
};

/**
 * The function returned by the first call can be used again with another shadow or note colour;
 * the records it makes then share the same `menuImage` object. `note` colours both descriptions of
 * an item, while the titles set no colour token and leave that to the text component.
 */
export const transactionListTheme =
  ({ spacing, borderRadius, space }: BrandTokens, menuImage: ComposedElementLook) =>
  ({ shadow, note }: { shadow: ShadowToken; note: TypographyColorToken }): TransactionListRecord => ({
    item: {
      menuImage,
      size: {
        borderRadius: borderRadius.xxxSmall,
        shadow,
        containerProps: {
          flexDirection: 'row',
          alignContent: 'space-between',
          justifyContent: 'flex-start',
          flexGrow: 1,
          flexShrink: 1,
        },
        startContent: { containerProps: { marginRight: spacing.s6 } },
        middleContent: {
          containerProps: {
            flex: 1,
            flexDirection: 'column',
            marginRight: spacing.s6,
            alignItems: 'flex-start',
            justifyContent: 'flex-start',
          },
          title: {
            appearance: 'microcopy-100-03',
            alternativeStyleProperties: { lineHeight: spacing.s6, textTransform: 'uppercase' },
          },
          description: {
            appearance: 'microcopy-50-01',
            colorToken: note,
            alternativeStyleProperties: { marginTop: spacing.s2 },
          },
        },
        endContent: {
          containerProps: { alignItems: 'center' },
          typography: {
            containerProps: { flexDirection: 'column', alignItems: 'flex-end', marginRight: spacing.s4 },
            title: { appearance: 'body-100-04', alternativeStyleProperties: { textTransform: 'uppercase' } },
            description: { appearance: 'microcopy-50-01', colorToken: note },
          },
          checkbox: 'small',
        },
      },
    },
    list: { title: { text: { appearance: 'microcopy-100-04' }, containerProps: { margin: space('s6', 's7') } } },
  });
