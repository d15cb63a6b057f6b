/*
 * Draws the heading above the list of subscriptions, with their number in it, and an explanatory
 * line below. The count chooses between two translations and is also passed into the chosen one.
 */
import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';

const TEXTS = 'DMM.dashboard.generalView.activity.widgets.subscriptions.subscriptionsList';

/**
 * The bold style applies to the parts that the translated subtitle marks with the tag b. Under qx
 * both styles are the same, so those parts don't stand out by appearance there.
 */
const useLook = createLook<{ base: TypographyAppearance; bold: TypographyAppearance }>({
  tvq: { base: 'body-100-02', bold: 'body-100-04' },
  qx: { base: 'body-200-01', bold: 'body-200-01' },
});

/** Tells how many subscriptions there are, and what they are. */
export const SubscriptionsListTitleInfo = ({ count }: { count: number }) => {
  // A count of 1 takes the single text and 2 the plural. The list page draws this heading when it
  // has at least one subscription, so 0 doesn't come from there.
  const { t } = useTranslation();
  const { base, bold } = useLook();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pt: 's6', pb: 's7', gap: 's4' }}>
      <Typography accessibilityRole="header" appearance="headline-75-02">
        {t(`${TEXTS}.title.${count > 1 ? 'plural' : 'single'}`, { nrSubscriptions: count })}
      </Typography>
      <ComposableTypography text={t(`${TEXTS}.subtitle`)} baseProps={{ appearance: base }} tags={{ b: { appearance: bold } }} />
    </Box>
  );
};
