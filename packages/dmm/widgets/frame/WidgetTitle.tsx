import { Typography, type TypographyProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';

const useLook = createLook({
  tvq: { appearance: 'microcopy-100-07', colorToken: 'secondary-light' },
  qx: { appearance: 'microcopy-75-07', colorToken: 'secondary-02-light' },
} as const);

export const WidgetTitle = (props: Pick<TypographyProps, 'sx' | 'children'>) => <Typography {...props} {...useLook()} />;
