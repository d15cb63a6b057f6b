import { Box, type StyleRecord, withTheme, type WithTheme } from '@component-factory/base';
import { useActionLabels } from '#header-title/index.ts';
import { Lottie, type LottieProps } from '#lottie/index.ts';
import { Overlay, type OverlayProps } from '#overlay/index.ts';

export type LoaderProps = Omit<LottieProps, 'animationData'> & {
  variant?: 'default' | 'neutral' | 'brand';
  /** Covers the screen behind the animation. */
  showOverlay?: boolean;
  overlayProps?: OverlayProps;
  containerProps?: StyleRecord;
};

const CENTERED = { flexDirection: 'column', alignItems: 'center', justifyContent: 'center' } as const;

const Animation = ({
  theme,
  variant = 'default',
  showOverlay = false,
  overlayProps,
  containerProps,
  width,
  height,
  ...props
}: LoaderProps & { theme: WithTheme<'loader' | 'overlay'> }) => {
  const { loader, overlay, core } = theme;
  const accessibilityLabel = useActionLabels().loading;
  return (
    <Box
      accessibility={{ accessibilityRole: 'progressbar', accessibilityLabel, native: { accessible: true } }}
      styles={{ ...CENTERED, ...containerProps }}
    >
      {showOverlay && <Overlay variant={loader.overlayVariant} {...overlayProps} />}
      <Lottie
        {...props}
        animationData={core.lottieAnimations.loader[variant]}
        width={width ?? loader.size.width}
        height={height ?? loader.size.height}
        styles={{ zIndex: overlay.modal.zIndex + 1 }}
      />
    </Box>
  );
};

/** Shows that something is under way. */
export const Loader = withTheme('loader', 'overlay')(Animation);
