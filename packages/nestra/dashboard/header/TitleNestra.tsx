/*
 * Shows the translated title, which screen readers announce as a heading.
 */
import { Typography } from '@component-factory/components';
import { useTranslation } from 'react-i18next';

export const TitleNestra = () => (
  <Typography accessibilityRole="header" appearance="headline-100-02">
    {useTranslation().t('nestra.nestra')}
  </Typography>
);
