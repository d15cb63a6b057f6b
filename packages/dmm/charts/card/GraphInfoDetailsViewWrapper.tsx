import { createLook } from '@vantor/core/screen-kit';
import { GraphInfoView, type GraphInfoViewProps } from './GraphInfoView.tsx';

const useLook = createLook<Pick<GraphInfoViewProps, 'outerStyles'>>({ tvq: {}, qx: { outerStyles: { borderWidth: 1 } } });

/** The card that shows how money came in or went out, by days, weeks or months; the second brand gives it a style of its own. */
export const GraphInfoDetailsViewWrapper = (props: GraphInfoViewProps) => <GraphInfoView {...props} {...useLook()} />;
