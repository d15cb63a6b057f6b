import { absoluteFillStyle, Box, Platform, Portal, useBreakpoint } from '@component-factory/base';
import { Button, ComposedElement, Lottie, Typography } from '@component-factory/components';
import { type PdfOverlayImage, usePdfViewerTheme } from '@vantor/business-kit';
import { useIsFirstBrand } from '#screen-kit/brand/useIsFirstBrand.ts';

export type PdfViewerOverlayProps = {
  visible?: boolean;
  /** Over the whole screen, not only over the document. */
  popout?: boolean;
  text?: string;
  label?: string;
  onPress?: () => void;
  /** Laid over the brand's picture. */
  image?: Partial<PdfOverlayImage>;
  zIndex?: number;
};

const Picture = ({ image }: Pick<PdfViewerOverlayProps, 'image'>) => {
  const { mobile, desktop } = usePdfViewerTheme().overlay.image;
  const picture = { ...(useBreakpoint() === 'desktop' ? desktop : mobile), ...image } as PdfOverlayImage;
  if (picture.type === 'icon') return <ComposedElement {...picture} />;
  const { type: _type, ...lottie } = picture;
  return <Lottie {...lottie} native={{ resizeMode: 'cover' }} />;
};

export const PdfViewerOverlayContent = ({ text, label, onPress, image }: PdfViewerOverlayProps) => {
  const { overlay } = usePdfViewerTheme();
  const message = overlay.text.root.props;
  if (useIsFirstBrand()) {
    return (
      <>
        <Picture image={image} />
        <Typography {...message}>{text}</Typography>
        <Button {...overlay.button.root.props} onPress={onPress}>
          {label}
        </Button>
      </>
    );
  }
  return (
    <Box styles={{ flexDirection: 'column', alignSelf: 'stretch' }} sx={{ pb: 's8', mb: Platform.is('ios') ? 's4' : 's13', mh: 's6' }}>
      <Box sx={{ br: 'micro', flexDirection: 'column', alignItems: 'center', p: 's7', bg: 'color_01.50' }}>
        <Picture image={image} />
        <Box sx={{ flexDirection: 'column', mv: 's6' }}>
          <Typography {...message}>{text}</Typography>
        </Box>
        <Button size="medium" onPress={onPress}>
          {label}
        </Button>
      </Box>
    </Box>
  );
};

export const PdfViewerOverlayBackground = ({ zIndex = 10_000, ...props }: PdfViewerOverlayProps) => {
  const justifyContent = useIsFirstBrand() ? 'center' : 'flex-end';
  return (
    <Box
      styles={{ ...absoluteFillStyle, flexDirection: 'column', alignItems: 'center', justifyContent, backgroundColor: '#000000cc', zIndex }}
    >
      <PdfViewerOverlayContent {...props} />
    </Box>
  );
};

/** A message that stands before the document. */
export const PdfViewerOverlay = (props: PdfViewerOverlayProps) => {
  const { visible = false, popout } = props;
  if (!popout) return visible && <PdfViewerOverlayBackground {...props} />;
  return (
    <Portal visible={visible} elevation={props.zIndex} dialog={{ label: props.text }}>
      <PdfViewerOverlayBackground {...props} />
    </Portal>
  );
};
