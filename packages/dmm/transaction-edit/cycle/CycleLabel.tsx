import type { SxRecord, TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';

interface CycleLabelProps {
  title: string;
  sx?: SxRecord;
  appearance?: TypographyAppearance;
}

const CycleLabelCore = ({ title, ...look }: CycleLabelProps) => <Typography {...look}>{title}</Typography>;

const CycleLabelTvq = (props: CycleLabelProps) => <CycleLabelCore appearance="body-75-02" {...props} />;
const CycleLabelQx = (props: CycleLabelProps) => <CycleLabelCore appearance="microcopy-100-01" {...props} />;

/** Heads a part of a list of cycles. */
export const CycleLabel = withMultiApp({ tvq: CycleLabelTvq, qx: CycleLabelQx });
