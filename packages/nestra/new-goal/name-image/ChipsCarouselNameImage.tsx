import { Box } from '@component-factory/base';
import { ChipsCarousel, type ChipsCarouselProps, createLook } from '@vantor/core/screen-kit';

type NameChipsProps = Pick<ChipsCarouselProps, 'testIdAll' | 'items' | 'indexSelected' | 'onChangeValueSelected'>;

const useLook = createLook<ChipsCarouselProps['chipsStyles']>({
  tvq: { appearance: 'primary', size: 'large' },
  qx: { appearance: 'secondary', size: 'medium' },
});

/** Names for a goal. */
export const ChipsCarouselNameImage = (props: NameChipsProps) => (
  <Box>
    <ChipsCarousel chipsStyles={useLook()} {...props} />
  </Box>
);
