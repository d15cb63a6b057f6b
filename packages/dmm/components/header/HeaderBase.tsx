import { NavLeft } from '@component-factory/icons/aurelle';
import { ArrowLeft } from '@component-factory/icons/solenne';
import { withMultiApp } from '@vantor/core/screen-kit';
import { HeaderBaseCore, type HeaderBaseProps } from './HeaderBaseCore.tsx';

const HeaderBaseTvq = (props: HeaderBaseProps) => (
  <HeaderBaseCore {...props} middleContentAppearance="microcopy-100-07" navBackIconSource={NavLeft.Outline} />
);
const HeaderBaseQx = (props: HeaderBaseProps) => (
  <HeaderBaseCore {...props} middleContentAppearance="subtitle-100-02" navBackIconSource={ArrowLeft.Outline} />
);

/** The bar at the top of the flow's pages; without further properties it has no buttons. */
export const HeaderBase = withMultiApp({ tvq: HeaderBaseTvq, qx: HeaderBaseQx });

export const HeaderGoBack = (props: HeaderBaseProps) => <HeaderBase iconLeft {...props} />;

export const HeaderWithoutConfirmationModal = (props: HeaderBaseProps) => <HeaderBase iconLeft iconRight {...props} />;
