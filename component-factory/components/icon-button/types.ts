import type {
  BoxProps,
  ElementSizeKey,
  IconButtonAppearance,
  IconButtonVariant,
  ImageSource,
  ResponsiveValue,
  SxRecord,
} from '@component-factory/base';
import type { ComposedElementProps } from '#composed-element/index.ts';

type Look = {
  iconSource?: ImageSource;
  appearance?: IconButtonAppearance;
  size?: ElementSizeKey;
  /** The surface that the button stands on. */
  variant?: IconButtonVariant;
};
/** Beside styles it may carry the button's look, which wins over the properties. */
export type IconButtonSx = Omit<SxRecord, 'size'> & Look;

export type IconButtonProps = Look &
  Pick<BoxProps, 'onPress' | 'onTouchStart' | 'onTouchEnd' | 'accessibility' | 'ref' | 'testID'> & {
    mode?: ComposedElementProps['mode'];
    /** Without it the button looks selected while it is touched. */
    selected?: boolean;
    notifications?: { quantity?: number };
    sx?: IconButtonSx | ResponsiveValue<IconButtonSx>;
    /** For web pages only. */
    mouseEvents?: object;
  };
