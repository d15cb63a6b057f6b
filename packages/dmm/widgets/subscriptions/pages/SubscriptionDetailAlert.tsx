/*
 * Shows an info alert with a link that opens the subscription's cancellation address outside the
 * app. Without an address that parseWebAddress accepts, nothing is drawn. A press first reports
 * the event to analytics and then hands the address to Linking.
 */
import { Box, type IconForm, type LinkAppearance, type TypographyAppearance } from '@component-factory/base';
import { Alert, Link, Typography } from '@component-factory/components';
import { ArrowRight } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { parseWebAddress } from '@vantor/core/screen-kit/browser/webAddress.ts';
import { noop } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { Linking } from 'react-native';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';

interface Look {
  text: TypographyAppearance;
  /**
   * The arrow is optional because just the tvq look has one; the link's props are spread as they
   * are, so under qx no endContent is passed.
   */
  link: { appearance: LinkAppearance; endContent?: IconForm };
}

const useLook = createLook<Look>({
  tvq: { text: 'microcopy-100-02', link: { appearance: 'secondary', endContent: ArrowRight.Outline } },
  qx: { text: 'body-100-01', link: { appearance: 'primary' } },
});

const TEXTS = 'DMM.dashboard.generalView.activity.widgets.subscriptions.subscriptionDetail';

/** Leads to the page on which the subscription can be cancelled, if there is one. */
export const SubscriptionDetailAlert = ({ cancelationUrl = '' }: { cancelationUrl?: string }) => {
  const { t } = useTranslation();
  const look = useLook();
  // A missing address becomes an empty string through the default and ends here too. The check
  // comes after the hooks, so their order stays the same when the address changes.
  if (!parseWebAddress(cancelationUrl)) return null;
  // openURL returns a promise that rejects when the address can't be opened. The noop handler
  // keeps that from becoming an unhandled rejection, and the customer sees no message.
  const open = () => {
    DmmFirebaseActionEventsCreators.widgetSubscriptionsDetail.cancel();
    Linking.openURL(cancelationUrl).catch(noop);
  };
  return (
    <Alert type="info">
      <Box styles={{ flexDirection: 'column', alignItems: 'flex-start' }} sx={{ gap: 's4' }}>
        <Typography appearance={look.text}>{t(`${TEXTS}.cancel`)}</Typography>
        <Link {...look.link} size="small" variant="light" middleContent={t(`${TEXTS}.linkCancel`)} onPress={open} />
      </Box>
    </Alert>
  );
};
