import type {
  BoxProps,
  ElementSizeKey,
  ImageProps,
  LengthText,
  ResponsiveValue,
  StyleRecord,
  SxColor,
  SxRecord,
} from '@component-factory/base';
import type { TypographyProps } from '#typography/index.ts';

export type ComposedElementIcon = Omit<ImageProps, 'iconSize'> & {
  /** For web pages only. */
  className?: string;
};

type Own = { size?: ElementSizeKey; icon?: ComposedElementIcon; fill?: SxColor };
/** Beside styles for the container it may carry the element's size, icon and colour. */
export type ComposedElementSx = Omit<SxRecord, 'size'> & Own;

type Part = { styles?: StyleRecord };

export type ComposedElementProps = Own &
  Pick<BoxProps, 'onPress' | 'onTouchStart' | 'onTouchEnd' | 'disabled' | 'accessibility' | 'testID' | 'ref'> & {
    containerShape?: 'round' | 'square';
    text?: { content?: string | number; props?: TypographyProps };
    container?: Part;
    /** Whether the content fills its container; else that depends on whether the container can be seen. */
    mode?: 'inner' | 'full';
    sizeOverride?: { width: number | LengthText; height: number | LengthText };
    /** Laid over the container's styles. */
    layout?: StyleRecord;
    sx?: ComposedElementSx | ResponsiveValue<ComposedElementSx>;
    native?: { container?: Part; content?: Part };
    /** For web pages only. */
    web?: object;
    className?: string;
  };
