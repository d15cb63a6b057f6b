/*
 * Types the theme of cards in two halves: `size` holds layout and text looks for each part,
 * `variants` holds the light and dark colours. Small building blocks are intersected, so a part
 * names just the pieces it has. Several parts occur in both halves under the same key, and their
 * full look needs the two together.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { ColorToken, ElementSizeKey, PlainColor, PxText, ShadowToken } from '../tokens.ts';
import type { ListMode } from './list.ts';
import type { ComposedElementLook, TextLook } from './looks.ts';

type Row = {
  mode: ListMode;
  /**
   * May be absent, `false` or an object, so narrow it before reading `inside`.
   */
  divider?: false | { inside: boolean };
  paddingTop?: PxText;
  paddingBottom?: PxText | 0;
  marginLeft?: PxText;
  marginRight?: PxText;
  borderRadius?: number;
};
type Titled = { title: TextLook };
type Pictured = { profile: { image: { size: ElementSizeKey } } };
type Labelled = { middleContent: { label: TextLook } };
type StartElement = { startContent: { composedElement: ComposedElementLook } };

type CardParts = {
  card: { margin: PxText; borderRadius: number; flexDirection: 'column' };
  header: Row & Titled & { composedElement?: ComposedElementLook };
  accountListItem: Row & Titled & Pictured;
  transactionListElement: Row;
  categoryListItem: Row;
  recipient: Row & Pictured & Labelled;
  payService: Row;
  paymentCard: Row & StartElement & Labelled;
  label: Row & Titled;
  footer: Row & Titled;
  /**
   * Optional here and in the colours, and the types do not tie the two together.
   */
  navigationListItem?: Row & Titled & StartElement;
  description?: Record<'default' | 'active', TextLook>;
};

type CardColors = {
  /**
   * The shadow's properties lie beside `backgroundColor`, not under a key of their own.
   */
  card: { backgroundColor: PlainColor } & ShadowToken;
  header: Titled & { composedElement: { svgProps: { fill: PlainColor } } };
  payService: StartElement & { backgroundColor?: PlainColor };
  label: Titled;
  footer: Titled;
  gallery: {
    backgroundColor: ColorToken;
    texts: Record<'title' | 'description', TextLook>;
    option: { text: TextLook };
  };
  accountListItem?: StyleRecord;
  navigationListItem?: { backgroundColor: PlainColor } & StartElement;
};

export type CardsRecord = { size: CardParts; variants: Record<'light' | 'dark', CardColors> };
