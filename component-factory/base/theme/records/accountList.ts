/*
 * Defines the look of an account list item and two builders for its halves. Measures hold
 * paddings, sizes and text appearances and exist once per item size; colours hold fills, colour
 * levels and shadows and exist once each for light and dark. Both halves follow the same outline
 * of start, middle and end content plus balance, so a part added to one usually concerns the
 * other. Each builder takes a brand's few own choices and fills in the rest.
 */
import type { StyleRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeKey, PlainColor, PxText, ShadowToken, TypographyColorLevel } from '../tokens.ts';
import type { TextLook } from './looks.ts';

export type AccountListText = 'info' | 'title' | 'text' | 'label' | 'accountNumber';
type Slot = { containerProps: StyleRecord; icon: ElementSizeKey };
type Fill = { fill: PlainColor };

type AccountListMeasures = {
  padding?: PxText;
  marginBottom?: PxText;
  borderRadius: number;
  balance: {
    containerProps: StyleRecord;
    amount: TextLook;
    currency: TextLook;
    textHiddenBalance: TextLook;
    iconTextHiddenBalanceSlipt: boolean;
    iconHiddenBalance: { containerProps: StyleRecord; source: IconForm; size: ElementSizeKey };
    animationShowBalanceDuration: number;
    /** After this time a private balance hides again. */
    animationShowBalanceResetTimer: number;
  };
  profile: { containerProps: StyleRecord; image: ElementSizeKey };
  startContent: Slot;
  /**
   * Icon and container sit beside the five texts in one flat object, so a new text must not be
   * called `icon` or `containerProps`.
   */
  middleContent: Slot & Record<AccountListText, TextLook>;
  endContent: Slot;
};

type AccountListColors = {
  shadow?: ShadowToken;
  containerProps: { backgroundColor: PlainColor };
  containerPropsWithShadow: StyleRecord;
  balance: Record<'amount' | 'currency' | 'textHiddenBalance', TextLook> & { iconHiddenBalance: Fill };
  startContent: { icon: Fill };
  middleContent: { icon: Fill } & Record<AccountListText, TextLook>;
  endContent: { icon: Fill };
};

export type AccountListRecord = { item: { size: { default: AccountListMeasures }; light: AccountListColors; dark: AccountListColors } };

type OwnColors = {
  backgroundColor: PlainColor;
  iconFill: PlainColor;
  colorsLevel: TypographyColorLevel;
  texts?: Partial<Record<AccountListText, TextLook>>;
  /**
   * Given whole or not at all: both fields are required, so a brand that changes just the fill has
   * to repeat the level.
   */
  hiddenBalance?: { iconFill: PlainColor; colorsLevel: TypographyColorLevel };
  shadow?: ShadowToken;
};

/**
 * The default of `hiddenBalance` reads `fill` and `colorsLevel`, which therefore have to come
 * before it in the pattern. Without an own value, the hidden balance looks like the rest of the
 * item.
 */
export const accountListColors = (
  { spacing: { s5 } }: BrandTokens,
  { backgroundColor, iconFill: fill, colorsLevel, texts, hiddenBalance = { iconFill: fill, colorsLevel }, shadow }: OwnColors,
): AccountListColors => {
  // One look shared by all texts. An entry in `texts` replaces it entirely instead of being
  // merged, so a title given with only an appearance loses its `colorsLevel`.
  const text = { colorsLevel };
  const icon = { fill };
  return {
    ...(shadow && { shadow }),
    containerProps: { backgroundColor },
    containerPropsWithShadow: { marginTop: s5, marginRight: s5, marginBottom: s5, marginLeft: s5 },
    balance: {
      amount: text,
      currency: text,
      textHiddenBalance: { colorsLevel: hiddenBalance.colorsLevel },
      iconHiddenBalance: { fill: hiddenBalance.iconFill },
    },
    startContent: { icon },
    middleContent: { icon, info: text, title: text, text, label: text, accountNumber: text, ...texts },
    endContent: { icon },
  };
};

type OwnMeasures = Pick<AccountListMeasures, 'padding' | 'marginBottom' | 'borderRadius'> & {
  iconSize: ElementSizeKey;
  imageSize: ElementSizeKey;
  /**
   * The two animation times are left out because the builder sets them, to 500 and 5000, the same
   * for each caller.
   */
  balance: Omit<AccountListMeasures['balance'], 'animationShowBalanceDuration' | 'animationShowBalanceResetTimer'>;
  title: TextLook;
  accountNumber: TextLook;
  endContent: StyleRecord;
};

/**
 * `frame` is whatever the pattern doesn't name, at present `padding`, `marginBottom` and
 * `borderRadius`; a field added to `OwnMeasures` lands in the record unless it is picked out here.
 * The order of the spreads decides who wins: `numberOfLines` 1 overrides the given title, whereas
 * the given `endContent` can override the row direction and alignment. `iconSize` serves all three
 * slots, but the hidden balance's icon brings its own size.
 */
export const accountListMeasures = (
  { spacing: { s6 } }: BrandTokens,
  { iconSize: icon, imageSize, balance, title, accountNumber, endContent, ...frame }: OwnMeasures,
): AccountListMeasures => ({
  ...frame,
  balance: { ...balance, animationShowBalanceDuration: 500, animationShowBalanceResetTimer: 5000 },
  profile: { containerProps: { marginRight: s6 }, image: imageSize },
  startContent: { containerProps: { alignItems: 'center', flexDirection: 'row', marginRight: s6 }, icon },
  middleContent: {
    containerProps: { flexDirection: 'column', justifyContent: 'center', flex: 1 },
    info: { appearance: 'microcopy-100-01', alternativeStyleProperties: { textTransform: 'uppercase' } },
    title: { ...title, numberOfLines: 1 },
    text: { appearance: 'body-100-01' },
    label: { appearance: 'microcopy-100-01' },
    accountNumber,
    icon,
  },
  endContent: { containerProps: { flexDirection: 'row', alignItems: 'center', ...endContent }, icon },
});
