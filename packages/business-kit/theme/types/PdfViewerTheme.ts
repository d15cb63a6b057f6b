import type { BoxProps, Breakpoint, ColorValue, LengthText } from '@component-factory/base';
import type {
  ButtonProps,
  ComposedElementProps,
  IconButtonProps,
  LinkProps,
  LottieProps,
  TypographyProps,
} from '@component-factory/components';

export type BoxLook = Pick<BoxProps, 'sx' | 'styles'>;
type Pages = { padding: LengthText; backgroundColor: ColorValue; spacing: LengthText };

/** `type` says which component draws the rest. */
export type PdfOverlayImage = ({ type: 'lottie' } & LottieProps) | ({ type: 'icon' } & ComposedElementProps);
export type PdfAction =
  | ({ type: 'link' } & LinkProps)
  | ({ type: 'button' } & IconButtonProps)
  | { type: 'custom'; container: BoxLook; icon: ComposedElementProps };
export type PdfActionName = 'back' | 'download' | 'close' | 'more';

export type PdfViewerTheme = {
  content: {
    base: Pages;
    /** Laid over `base`; a desktop takes that as it is. */
    tablet: Partial<Pages>;
    mobile: Partial<Pages>;
    /** The buttons that enter and leave the full screen. */
    fullscreen: {
      buttonWithLabel: { container: BoxLook };
      button: { container: BoxLook; expand: ComposedElementProps; collapse: ComposedElementProps };
    };
  };
  /** A notice over the document. */
  overlay: {
    image: Record<'mobile' | 'desktop', PdfOverlayImage>;
    text: { root: { props: TypographyProps } };
    button: { root: { props: ButtonProps } };
  };
  header: {
    container: BoxLook;
    titleContainer: BoxLook;
    text: Record<'title' | 'subtitle' | 'description', TypographyProps>;
  };
  actions: Record<PdfActionName, Record<Breakpoint, PdfAction>>;
  footer: {
    container: BoxLook;
    text: Record<'disclaimer' | 'footNote', TypographyProps>;
    button: { primary: ButtonProps; secondary?: ButtonProps };
    progress: BoxLook;
    /** Around the buttons. */
    action: BoxLook;
  };
};
