import type { StyleRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type {
  ElementSizeKey,
  FontWeightKey,
  LineHeightName,
  PlainColor,
  TextCase,
  TypographyAppearance,
  TypographyColorLevel,
  TypographyColorToken,
} from '../tokens.ts';

/** What a record hands to a text. */
export type TextLook = {
  appearance?: TypographyAppearance;
  colorsLevel?: TypographyColorLevel;
  colorToken?: TypographyColorToken;
  textCase?: TextCase;
  textAlign?: 'left' | 'center' | 'right';
  lineHeight?: LineHeightName;
  numberOfLines?: number;
  styles?: StyleRecord;
  alternativeStyleProperties?: Omit<StyleRecord, 'fontWeight'> & { fontWeight?: FontWeightKey };
};

/** What a record hands to an icon or short text in a box. */
export type ComposedElementLook = {
  size?: ElementSizeKey;
  mode?: 'inner' | 'full';
  fill?: PlainColor;
  icon?: { source?: IconForm; svgProps?: { fill: PlainColor } };
  text?: { props: TextLook };
  container?: { styles: StyleRecord };
  layout?: StyleRecord;
};
