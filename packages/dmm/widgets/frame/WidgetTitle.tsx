import { Typography, type TypographyProps } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';

type WidgetTitleProps = Pick<TypographyProps, 'sx' | 'children'>;

const WidgetTitleTvq = (props: WidgetTitleProps) => <Typography {...props} appearance="microcopy-100-07" colorToken="secondary-light" />;
const WidgetTitleQx = (props: WidgetTitleProps) => <Typography {...props} appearance="microcopy-75-07" colorToken="secondary-02-light" />;

export const WidgetTitle = withMultiApp({ tvq: WidgetTitleTvq, qx: WidgetTitleQx });
