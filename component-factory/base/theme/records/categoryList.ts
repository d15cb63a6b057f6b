/*
 * Builds the theme record of a category list item, including its loading placeholders. The first
 * call takes brand tokens for spacing and radius, the second adds the shadow and the note colour,
 * which goes to the descriptions. The middle content is made once and used in two places of the
 * record.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { PxText, ShadowToken, TypographyColorToken } from '../tokens.ts';
import type { TextLook } from './looks.ts';

type Texts = { containerProps: StyleRecord; title: TextLook; description: TextLook };
/**
 * Width and height are taken out of StyleRecord and put back as required pixel texts, so a
 * placeholder cannot be declared without a size.
 */
type Bone = Omit<StyleRecord, 'width' | 'height'> & Record<'width' | 'height', PxText>;

export type CategoryListRecord = {
  item: {
    size: {
      borderRadius: number;
      shadow: ShadowToken;
      containerProps: StyleRecord;
      startContent: { containerProps: StyleRecord; loading: { icon: Bone } };
      middleContent: Texts & { loading: Record<'title' | 'description', Bone> };
      middleContentBottom: Texts & { loading: Record<'title' | 'description', Bone> };
      bottomContent: { containerProps: StyleRecord };
      /**
       * A single placeholder stands for the title and description here, whereas the middle content
       * has one for each.
       */
      endContent: Texts & { loading: { content: Bone } };
      progressBar: { containerProps: StyleRecord };
    };
  };
};

export const categoryListTheme =
  ({ spacing, borderRadius }: BrandTokens) =>
  ({ shadow, note }: { shadow: ShadowToken; note: TypographyColorToken }): CategoryListRecord => {
    // The annotation checks literals such as 'column' against the record's type, where a bare
    // object would widen them to string.
    const middleContent: CategoryListRecord['item']['size']['middleContent'] = {
      containerProps: {
        flex: 1,
        flexDirection: 'column',
        marginRight: spacing.s6,
        alignItems: 'flex-start',
        justifyContent: 'center',
      },
      title: { appearance: 'body-100-03', alternativeStyleProperties: { lineHeight: spacing.s6 } },
      description: {
        appearance: 'microcopy-100-02',
        colorToken: note,
        alternativeStyleProperties: { marginTop: spacing.s2 },
      },
      loading: {
        title: { width: '120px', height: '18px', borderRadius: '20px', marginRight: spacing.s2 },
        description: { marginTop: spacing.s5, width: '140px', height: '18px', borderRadius: '20px', marginRight: spacing.s2 },
      },
    };
    // `middleContent` and `middleContentBottom` are the same object, so to make them differ, build
    // a second one rather than change a property in place. The loading icon's radius of 20px is
    // half its 40px side, which makes a circle; the same radius on the 100px by 40px end
    // placeholder makes a pill.
    return {
      item: {
        size: {
          borderRadius: borderRadius.xxxSmall,
          shadow,
          containerProps: {
            flexDirection: 'row',
            flexGrow: 1,
            flexShrink: 1,
            alignContent: 'space-between',
            justifyContent: 'flex-start',
          },
          startContent: {
            containerProps: { marginRight: spacing.s6 },
            loading: { icon: { width: '40px', height: '40px', borderRadius: '20px', marginRight: spacing.s6 } },
          },
          middleContent,
          middleContentBottom: middleContent,
          bottomContent: { containerProps: { paddingTop: 10 } },
          endContent: {
            containerProps: { justifyContent: 'center', alignItems: 'flex-end', flexDirection: 'column' },
            title: { appearance: 'body-100-04' },
            description: { appearance: 'microcopy-100-02', colorToken: note },
            loading: { content: { width: '100px', height: '40px', borderRadius: '20px' } },
          },
          progressBar: { containerProps: { marginTop: spacing.s4, flexDirection: 'column' } },
        },
      },
    };
  };
