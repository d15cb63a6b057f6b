import { ContainerWhiteGrow, useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import type { ComponentProps } from 'react';

type EditTransactionsContainerProps = ComponentProps<typeof ContainerWhiteGrow>;

const EditTransactionsContainerTvq = (props: EditTransactionsContainerProps) => (
  <ContainerWhiteGrow {...props} backgroundColor={useDesignSystemTheme().colorPalette.color_01[70]} />
);
const EditTransactionsContainerQx = (props: EditTransactionsContainerProps) => (
  <ContainerWhiteGrow {...props} backgroundColor={useDesignSystemTheme().colorPalette.color_01[60]} />
);

/** The outermost box of the pages that edit transactions. */
export const EditTransactionsContainer = withMultiApp({ tvq: EditTransactionsContainerTvq, qx: EditTransactionsContainerQx });
