import { type ColorToken, type TypographyAppearance, type TypographyColorToken, useColorToken } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

interface BrandProps {
  description: { appearance: TypographyAppearance; colorToken: TypographyColorToken };
  /** Of the outline that stands where a logo would. */
  iconColor: ColorToken;
}

const EmptyStateCore = ({ description, iconColor }: BrandProps) => {
  const { t } = useTranslation();
  const border = `1px dashed ${useColorToken()(iconColor)}`;
  return (
    <>
      <ComposedElement size="small" mode="inner" container={{ styles: { border } }} />
      <Typography {...description} sx={{ mt: 's7' }}>
        {t('DMM.dashboard.generalView.activity.widgets.subscriptions.emptyText')}
      </Typography>
    </>
  );
};

const EmptyStateTvq = () => (
  <EmptyStateCore description={{ appearance: 'microcopy-100-02', colorToken: 'secondary-light' }} iconColor="color_01.200" />
);
const EmptyStateQx = () => (
  <EmptyStateCore description={{ appearance: 'microcopy-75-01', colorToken: 'secondary-02-light' }} iconColor="color_01.100" />
);

export const SubscriptionsWidgetEmptyState = withMultiApp({ tvq: EmptyStateTvq, qx: EmptyStateQx });
