import { withMultiApp } from '@vantor/core/screen-kit';
import { useDesignSystemTheme } from '@vantor/core/screen-kit/brand';
import type { StepByStepItem } from '#messages/index.ts';
import { StepByStepContentBase } from './StepByStepContentBase.tsx';

type StepByStepContentProps = { steps: readonly StepByStepItem[] };

const StepByStepContentTvq = (props: StepByStepContentProps) => {
  const { color_07: shades } = useDesignSystemTheme().colorPalette;
  return <StepByStepContentBase {...props} bulletBackgroundColor={shades[80]} bulletTextColorToken="primary-light" />;
};

const StepByStepContentQx = (props: StepByStepContentProps) => {
  const { color_02: shades } = useDesignSystemTheme().colorPalette;
  return <StepByStepContentBase {...props} bulletBackgroundColor={shades[100]} bulletTextColorToken="primary-dark" />;
};

/** A guide's pictures, and its steps below. */
export const StepByStepContent = withMultiApp({ tvq: StepByStepContentTvq, qx: StepByStepContentQx });
