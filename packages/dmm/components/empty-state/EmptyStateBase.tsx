import { Box, type Sx } from '@component-factory/base';
import {
  ComposableTypography,
  type ComposableTypographyProps,
  Lottie,
  type LottieProps,
  type Tags,
  type TypographyProps,
} from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { pick } from 'es-toolkit';
import { Animations } from '../animations/Animations.ts';

type EmptyStateAnimation = Pick<LottieProps, 'animationData' | 'width' | 'height'>;

export interface EmptyStateBaseProps {
  sx?: Sx;
  /** Over the brand's own. */
  animation?: EmptyStateAnimation;
  textBlock?: {
    text?: string;
    baseProps?: ComposableTypographyProps['baseProps'];
    /** Of what stands in "b" tags. */
    boldProps?: TypographyProps;
    tags?: Tags;
  };
}

const EmptyStateBaseCore = ({ sx, animation, textBlock }: EmptyStateBaseProps & { animation: EmptyStateAnimation }) => {
  const { text, baseProps = {}, boldProps = {}, tags } = textBlock ?? {};
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', flexGrow: 1, flexShrink: 1 }} sx={sx}>
      <Lottie {...animation} />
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

const EmptyStateBaseTvq = ({ animation, ...props }: EmptyStateBaseProps) => (
  <EmptyStateBaseCore {...props} animation={{ animationData: Animations.getEmptyStateIconTvq(), width: 100, height: 100, ...animation }} />
);
const EmptyStateBaseQx = ({ animation, ...props }: EmptyStateBaseProps) => (
  <EmptyStateBaseCore {...props} animation={{ animationData: Animations.getEmptyStateIconQx(), width: 200, height: 100, ...animation }} />
);

/** Stands where there is nothing to show. */
export const EmptyStateBase = withMultiApp({ tvq: EmptyStateBaseTvq, qx: EmptyStateBaseQx });
