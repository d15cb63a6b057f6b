import { Box, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { AlertSimple, Link, Typography } from '@component-factory/components';
import { ArrowRight, Faqs } from '@component-factory/icons/aurelle';
import { Chat } from '@component-factory/icons/solenne';
import { createLook, Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMActions } from '#state/actions.ts';
import { getUpcomingPayments } from '#state/payments/selectors.ts';

interface Look {
  alertEndContent?: IconForm;
  linkStartContent: IconForm;
  drawerTitle: TypographyAppearance;
  drawerText: TypographyAppearance;
}

const events = DmmFirebaseActionEventsCreators.widgetUpcomingPaymentsForecastDetail;

const useLook = createLook<Look>({
  tvq: { alertEndContent: ArrowRight.Outline, linkStartContent: Faqs.Outline, drawerTitle: 'body-100-04', drawerText: 'body-75-02' },
  qx: { linkStartContent: Chat.Outline, drawerTitle: 'subtitle-200-01', drawerText: 'body-100-01' },
});

/** Tells where an estimate comes from: at length until the customer closes the notice, then behind a link. */
export const ForecastNotice = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const look = useLook();
  const drawer = useRef<DrawerHandle>(null);
  const { hasSeenForecastPaymentDetailDisclaimer: hasSeen } = useSelector(getUpcomingPayments);
  const title = t('DMM.dashboard.detailsView.upcomingPayments.forecast.disclaimer.title');
  const drawerTitle = t('DMM.dashboard.detailsView.upcomingPayments.forecast.tooltip.title');

  const explain = (track: () => void) => () => {
    track();
    drawer.current?.show();
  };
  const close = () => {
    events.closeDisclaimer();
    dispatch(DMMActions.payments.setForecastPaymentDetailDisclaimerFlagRequest());
  };
  return (
    <>
      {hasSeen ? (
        <Box sx={{ mt: 16, mb: 32 }}>
          <Link startContent={look.linkStartContent} middleContent={title} onPress={explain(events.link)} />
        </Box>
      ) : (
        <Box styles={{ width: '100%', flexDirection: 'column' }} sx={{ mv: 's7' }}>
          <AlertSimple
            severity="info"
            iconPosition="top"
            title={title}
            text={t('DMM.dashboard.detailsView.upcomingPayments.forecast.disclaimer.description')}
            linkProps={{
              middleContent: t('DMM.dashboard.detailsView.upcomingPayments.forecast.disclaimer.link'),
              endContent: look.alertEndContent,
              onPress: explain(events.knowMore),
            }}
            onPressClose={close}
          />
        </Box>
      )}
      <Drawer ref={drawer} dialog={{ label: drawerTitle }}>
        <Box styles={{ flexDirection: 'column', gap: 12 }} sx={{ ph: 's7', pb: 's7' }}>
          <Typography appearance={look.drawerTitle}>{drawerTitle}</Typography>
          <Typography appearance={look.drawerText}>
            {t('DMM.dashboard.detailsView.upcomingPayments.forecast.tooltip.description')}
          </Typography>
        </Box>
      </Drawer>
    </>
  );
};
