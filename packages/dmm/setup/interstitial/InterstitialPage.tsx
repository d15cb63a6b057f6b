import { withMultiApp } from '@vantor/core/screen-kit';
import { InterstitialPageQx } from './InterstitialPageQx.tsx';
import { InterstitialPageTvq } from './InterstitialPageTvq.tsx';

/** Welcomes new customers, and leads them to the step that the service waits for. */
export const InterstitialPage = withMultiApp({ tvq: InterstitialPageTvq, qx: InterstitialPageQx });
