import type { BoxProps, IconForm, Sx } from '@component-factory/base';
import type { ReactNode } from 'react';

export type HeaderVariant = 'light' | 'dark';

type SideContent = {
  onPress?: () => void;
  testID?: string;
  accessibility?: BoxProps['accessibility'];
  /** Styles of the area that holds the content. */
  sx?: Sx;
};

/** An element of the caller's, a button with the caller's icon, or the theme's own: back at the start, close at the end. */
export type HeaderSideContent = SideContent &
  ({ type: 'custom'; content?: ReactNode } | { type: 'svg'; content: { source: IconForm } } | { type?: 'default'; content?: string });

export type HeaderMiddleContent =
  | { type: 'custom'; content?: ReactNode }
  | {
      type?: 'default';
      title?: string;
      /** A title at the right takes the place of an absent end content. */
      textAlign?: 'left' | 'center' | 'right';
    };
