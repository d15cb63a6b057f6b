import { Box, type Sx } from '@component-factory/base';
import {
  ComposableTypography,
  type ComposableTypographyProps,
  Lottie,
  type LottieProps,
  type Tags,
  type TypographyProps,
} from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { pick } from 'es-toolkit';
import { Animations } from '../animations/Animations.ts';

export interface EmptyStateBaseProps {
  sx?: Sx;
  /** Over the brand's own. */
  animation?: Pick<LottieProps, 'animationData' | 'width' | 'height'>;
  textBlock?: {
    text?: string;
    baseProps?: ComposableTypographyProps['baseProps'];
    /** Of what stands in "b" tags. */
    boldProps?: TypographyProps;
    tags?: Tags;
  };
}

const useIcon = createLook({
  tvq: { getIcon: Animations.getEmptyStateIconTvq, width: 100 },
  qx: { getIcon: Animations.getEmptyStateIconQx, width: 200 },
});

/** Stands where there is nothing to show. */
export const EmptyStateBase = ({ sx, animation, textBlock }: EmptyStateBaseProps) => {
  const { getIcon, width } = useIcon();
  const { text, baseProps = {}, boldProps = {}, tags } = textBlock ?? {};
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', flexGrow: 1, flexShrink: 1 }} sx={sx}>
      <Lottie animationData={getIcon()} width={width} height={100} {...animation} />
      {Boolean(text) && (
        <ComposableTypography
          text={text}
          textAlign="center"
          baseProps={pick(baseProps, ['appearance', 'colorsLevel', 'colorToken'])}
          tags={{ b: boldProps, ...tags }}
        />
      )}
    </Box>
  );
};
