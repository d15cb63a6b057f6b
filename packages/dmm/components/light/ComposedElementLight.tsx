import { Box } from '@component-factory/base';
import { ComposedElement, type ComposedElementProps } from '@component-factory/components';
import { LoaderLottie } from './LoaderLottie.tsx';

type ComposedElementLightProps = Pick<ComposedElementProps, 'size' | 'fill' | 'icon' | 'container' | 'accessibility' | 'onPress'> & {
  isLoading?: boolean;
};

const MIDDLE = { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' } as const;
const LOADER = { width: 38, height: 38 };

/** A round icon that can be pressed, also while an animation over it shows that it is busy. */
export const ComposedElementLight = ({ isLoading = false, ...props }: ComposedElementLightProps) => {
  const element = <ComposedElement {...props} mode="full" />;
  if (!isLoading) return element;
  return (
    <Box styles={{ alignItems: 'center', justifyContent: 'center' }}>
      {element}
      <LoaderLottie containerStyles={MIDDLE} lottieStyles={LOADER} />
    </Box>
  );
};
