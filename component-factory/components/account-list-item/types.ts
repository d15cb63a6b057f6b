import type { AccountListText } from '@component-factory/base';
import type { ReactElement } from 'react';
import type { AccountAvatarProps } from '#account-avatar/index.ts';
import type { ComposedElementProps } from '#composed-element/index.ts';
import type { ListContentProps, ListItemProps } from '#list/index.ts';
import type { CurrencyProps } from '#text-block/index.ts';
import type { TypographyProps } from '#typography/index.ts';

export type AccountListVariant = 'light' | 'dark';

/** An element, or what a glyph or short text is drawn with. */
export type AccountListSlotContent = ReactElement | ComposedElementProps | null;

export type AccountListTextProps = Omit<TypographyProps, 'children' | 'variant'> & { text?: string };

export type AccountBalance = {
  amount: number;
  currency?: string;
  /** Hides the amount until it is pressed, and again some time after. */
  privacy?: boolean;
  /** Stands in place of a hidden amount. */
  textModePrivacy?: string;
  textBlockProps?: Partial<CurrencyProps>;
  /** Milliseconds until a shown amount hides again. */
  hideBalanceCustomDuration?: number;
  /** Lets a shown amount stay. */
  disableTimer?: boolean;
};

type Part = { content?: AccountListSlotContent; containerProps?: ListContentProps };

/** Further properties go to the `List.Item`. */
export type AccountListItemProps = Omit<ListItemProps, 'children'> & {
  variant?: AccountListVariant;
  startContent?: Part;
  profile?: { image?: AccountAvatarProps };
  /** Marks the avatar as the favourite. */
  mainAccount?: boolean;
  middleContent?: { [K in AccountListText]?: AccountListTextProps } & {
    containerProps?: ListContentProps;
    otherContent?: AccountListSlotContent;
  };
  balance?: AccountBalance;
  endContent?: Part;
  /** Rounds the corners. */
  radius?: boolean;
};
