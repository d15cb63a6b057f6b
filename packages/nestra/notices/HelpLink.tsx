import { Box } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Faqs } from '@component-factory/icons/aurelle';
import type { DrawerHandle } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { HelpDrawer } from './HelpDrawer.tsx';

/** Leads a customer with a question to answers, or to the bank. */
export const HelpLink = () => {
  const { t } = useTranslation();
  const drawer = useRef<DrawerHandle>(null);
  const open = () => {
    NestraFirebaseActionEventsCreators.setSpending.help();
    drawer.current?.show();
  };
  return (
    <>
      <Box
        styles={{ alignSelf: 'center', alignItems: 'center' }}
        onPress={open}
        hitSlop={10}
        accessibility={{ accessibilityRole: 'button' }}
      >
        <ComposedElement size="xSmall" icon={{ source: Faqs.Outline }} fill="color_02.100" />
        <Typography appearance="microcopy-100-01" colorToken="interaction-01-100" sx={{ mh: 's2' }}>
          {t('nestra.onboarding.helpLink.1')}
        </Typography>
        <Typography appearance="microcopy-100-03" colorToken="interaction-01-100">
          {t('nestra.onboarding.helpLink.2')}
        </Typography>
      </Box>
      <HelpDrawer refDrawer={drawer} />
    </>
  );
};
