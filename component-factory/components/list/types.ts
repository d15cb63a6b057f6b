import type { BoxProps, ListMode, StyleRecord } from '@component-factory/base';
import type { ReactNode } from 'react';
import type { AccountAvatarProps } from '#account-avatar/index.ts';
import type { DividerLineProps } from '#divider-line/index.ts';
import type { RoundIconProps } from '#round-icon/index.ts';

/** The line after a row. It is as long as the row's content, unless `inside` is false. */
export type ListDivider = boolean | { inside?: boolean; props?: DividerLineProps };

type Part = Pick<BoxProps, 'onPress' | 'testID' | 'accessibility'> & {
  /** Styles over all others. */
  native?: StyleRecord;
  /** For web pages only, as is the next one. */
  web?: object;
  className?: string;
  children?: ReactNode;
};

/** Further properties are styles. */
export type ListItemProps = StyleRecord & Part & Pick<BoxProps, 'ref'> & { mode?: ListMode; divider?: ListDivider; shadow?: boolean };

/** Further properties are styles. */
export type ListContentProps = StyleRecord & Part;

export type ListProps = Pick<StyleRecord, 'backgroundColor' | 'borderRadius'> & {
  items?: readonly ListItemProps[];
  /** For every item but the last. */
  divider?: ListDivider;
  styles?: StyleRecord;
  className?: string;
  children?: ReactNode;
};

type Side = 'Top' | 'Right' | 'Bottom' | 'Left';
export type ListGap = number | `${number}px`;
/** Further properties are styles. */
export type ListMasonryProps = StyleRecord &
  Pick<Part, 'testID' | 'className'> & { items: readonly ReactNode[] } & { [S in Side as `gap${S}`]?: ListGap } & {
    /** Whether the outer cells touch the grid's edge; by default they do. */
    [S in Side as `resetGap${S}`]?: boolean;
  };

type Held<P> = P & Pick<Part, 'testID' | 'className'> & { listContent?: ListContentProps };
export type ListRoundIconProps = Held<RoundIconProps>;
export type ListAvatarProps = Held<AccountAvatarProps>;
