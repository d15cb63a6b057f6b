import { Box } from '@component-factory/base';
import { Lottie, type LottieProps, useActionLabels } from '@component-factory/components';
import { Animations as AnimationsTvq } from '@component-factory/theme-aurelle/assets';
import { Animations as AnimationsQx } from '@component-factory/theme-solenne/assets';
import { createLook } from '@vantor/core/screen-kit/brand';
import { useAnimation } from '@vantor/core/screen-kit/loader';

const useLook = createLook<{ source: LottieProps['animationData']; size: number }>({
  tvq: { source: AnimationsTvq.LoaderBrand, size: 50 },
  qx: { source: AnimationsQx.LoadingContent, size: 100 },
});

/** Shows while the history is on its way. */
export const HistoryLoader = () => {
  const { source, size } = useLook();
  const { loading } = useActionLabels();
  const { animRef } = useAnimation();
  return (
    <Box
      sx={{ pt: 's6' }}
      styles={{ justifyContent: 'center' }}
      accessibility={{ accessibilityRole: 'progressbar', accessibilityLabel: loading, native: { accessible: true } }}
    >
      <Lottie ref={animRef} animationData={source} loop width={size} height={size} />
    </Box>
  );
};
