import { Box, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, ToggleButton, Typography, type TypographyProps } from '@component-factory/components';
import { Notifications } from '@component-factory/icons/aurelle';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { getBudgetExceededNotificationPercentage } from '#state/budgets/selectors.ts';
import { useArePushNotificationsOff } from './useArePushNotificationsOff.ts';

interface NotificationAlertProps {
  /** The customer wants to be notified. */
  onNotification: boolean;
  setOnNotification: (isOn: boolean) => void;
}

const Toggle = ({ onNotification, setOnNotification }: NotificationAlertProps) => {
  const { t } = useTranslation();
  return (
    <ToggleButton
      size="small"
      variant="light"
      on={onNotification}
      onPress={() => setOnNotification(!onNotification)}
      accessibility={{ accessibilityLabel: t('DMM.budgets.notification') }}
    />
  );
};

const Limit = ({ base, bold }: { base: TypographyAppearance; bold: TypographyAppearance }) => {
  const { t } = useTranslation();
  const percentageLimit = useSelector(getBudgetExceededNotificationPercentage);
  return (
    <ComposableTypography
      text={t('DMM.budgets.createOverallBudget.notification', { percentageLimit })}
      baseProps={{ appearance: base }}
      tags={{ b: { appearance: bold } }}
    />
  );
};

/** With a note where notifications don't reach the customer. */
const WithNote = ({ look, children }: { look: TypographyProps; children: ReactNode }) => {
  const { t } = useTranslation();
  const isOff = useArePushNotificationsOff();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's4' }}>
      {children}
      {isOff && <Typography {...look}>{t('DMM.budgets.createOverallBudget.description')}</Typography>}
    </Box>
  );
};

const NotificationAlertTvq = (props: NotificationAlertProps) => (
  <WithNote look={{ appearance: 'body-75-02' }}>
    <Box
      styles={{ minHeight: 92, borderRadius: 16, alignItems: 'center' }}
      sx={{ p: 's5', gap: 's5', border: '1px solid', borderColor: 'color_01.80' }}
    >
      <RoundIcon icon={{ source: Notifications.Outline }} />
      <Box styles={{ flexDirection: 'column', flex: 1 }}>
        <Limit base="body-75-02" bold="body-75-04" />
      </Box>
      <Toggle {...props} />
    </Box>
  </WithNote>
);

const NotificationAlertQx = (props: NotificationAlertProps) => {
  const { t } = useTranslation();
  return (
    <WithNote look={{ appearance: 'microcopy-75-01', colorToken: 'secondary-02-light' }}>
      <Box
        styles={{ flexDirection: 'column', minHeight: 112, borderRadius: 16, justifyContent: 'center' }}
        sx={{ p: 's6', gap: 's4', bg: 'color_01.70' }}
      >
        <Box styles={{ alignItems: 'center', justifyContent: 'space-between' }}>
          <Typography appearance="body-100-02">{t('DMM.budgets.notification')}</Typography>
          <Toggle {...props} />
        </Box>
        <Limit base="microcopy-100-01" bold="microcopy-100-01" />
      </Box>
    </WithNote>
  );
};

/** Offers to tell the customer when the budget nears its limit. */
export const NotificationAlert = withMultiApp({ tvq: NotificationAlertTvq, qx: NotificationAlertQx });
