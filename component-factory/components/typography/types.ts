import type {
  FontWeightKey,
  LineHeightName,
  Link,
  ResponsiveValue,
  StyleRecord,
  SurfaceVariant,
  SxRecord,
  TextCase,
  TypographyAppearance,
  TypographyColorLevel,
  TypographyColorToken,
} from '@component-factory/base';
import type { ReactNode, Ref } from 'react';
import type { TextProps } from 'react-native';
import type { TypographyAlignment } from './toAlignment.ts';

export type TypographyColors = {
  colorToken?: TypographyColorToken;
  /** Wins over `colorToken`. */
  colorsLevel?: TypographyColorLevel;
  /** The surface that the text stands on; wins over the other two. */
  variant?: SurfaceVariant;
};

/** Styles over those of the appearance. A `lineHeight` is a factor of the font size, or that of the surrounding text. */
export type AlternativeStyles = Omit<StyleRecord, 'fontWeight' | 'lineHeight'> & {
  fontWeight?: FontWeightKey;
  lineHeight?: StyleRecord['lineHeight'] | 'inherit';
};

/** What a phone may draw otherwise than a page. */
type NativeOverridable = Pick<TypographyColors, 'colorsLevel'> & {
  fontStyle?: 'normal' | 'italic';
  fontWeight?: FontWeightKey;
  lineHeight?: LineHeightName;
  textAlign?: TypographyAlignment;
  textCase?: TextCase;
  ellipsisType?: TextProps['ellipsizeMode'];
  numberOfLines?: number;
  styles?: StyleRecord;
  layout?: StyleRecord;
  alternativeStyleProperties?: AlternativeStyles;
};

export type TypographySx = SxRecord & { appearance?: TypographyAppearance; colorToken?: TypographyColorToken };

export type TypographyProps = NativeOverridable &
  TypographyColors & {
    appearance?: TypographyAppearance;
    /** "header" for what names a page or a part of one: on the text itself, since phones ignore it on a view around that. */
    accessibilityRole?: TextProps['accessibilityRole'];
    sx?: TypographySx | ResponsiveValue<TypographySx>;
    native?: NativeOverridable & Pick<TextProps, 'accessibilityLabel' | 'accessible' | 'importantForAccessibility'>;
    selectable?: boolean;
    /** Draws each word of a plain text as a text of its own, for a row that breaks between them. */
    wrap?: boolean;
    link?: Link;
    ref?: Ref<TypographyHandle>;
    children?: ReactNode;
    /** For web pages only, as are the next three. */
    web?: object;
    alternativeSemanticTag?: string;
    className?: string;
    target?: string;
  };

export type TypographyHandle = {
  /** Whether the text is cut; a phone can't tell and says no. */
  isOverflowEllipsis: () => boolean;
};

/** What a text's style follows from, beside the theme. */
export type TypographyStyleInputs = TypographyColors &
  Pick<
    NativeOverridable,
    'fontStyle' | 'fontWeight' | 'lineHeight' | 'textAlign' | 'textCase' | 'styles' | 'alternativeStyleProperties'
  > & {
    appearance?: TypographyAppearance;
  };
