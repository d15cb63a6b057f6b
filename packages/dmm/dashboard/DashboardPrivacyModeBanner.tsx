import { Box, Portal, useSafeAreaInsets } from '@component-factory/base';
import {
  Button,
  Card,
  ComposableTypography,
  IconButton,
  Overlay,
  RoundButton,
  Typography,
  useActionLabels,
} from '@component-factory/components';
import { NavClose, Show } from '@component-factory/icons/aurelle';
import { useIsFocused } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, getIsToShowPrivacyModeMessage } from '#state/base/selectors.ts';

const { SETUP_ACCOUNT, SETUP_ONGOING, SETUP_NO_ACCOUNTS, SETUP_TRANSITION } = GetDmmAction;
/** The customer is about to be sent on to the setup. */
const BEFORE_SETUP = new Set<GetDmmAction | undefined>([SETUP_ACCOUNT, SETUP_ONGOING, SETUP_NO_ACCOUNTS, SETUP_TRANSITION]);

/** Tells once that amounts are hidden, and where to show them. */
export const DashboardPrivacyModeBanner = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { top } = useSafeAreaInsets();
  const labels = useActionLabels();
  const isBeforeSetup = BEFORE_SETUP.has(useSelector(getAction));
  const isWanted = useSelector(getIsToShowPrivacyModeMessage);
  const isInFront = useIsFocused();

  const close = () => dispatch(DMMActions.base.setPrivacyMessageShownOperationRequest(false));
  return (
    <Portal visible={isWanted && isInFront && !isBeforeSetup} dialog={{ label: t('DMM.privacyMode.title') }} onCloseRequest={close}>
      <Overlay blur opacity={0.8} zIndex={0} />
      <Box styles={{ flexDirection: 'column', zIndex: 1 }} style={{ paddingTop: top }} sx={{ ph: 's6', gap: 's4' }}>
        <Box styles={{ justifyContent: 'flex-end' }}>
          <RoundButton
            size="large"
            icon={{ source: Show.Outline }}
            accessibility={{ accessibilityLabel: t('DMM.privacyMode.button') }}
            onPress={close}
          />
        </Box>
        <Card.Base width="100%" flexDirection="column" spacing={{ p: 's6', gap: 's4' }}>
          <Box styles={{ alignItems: 'center', justifyContent: 'space-between' }}>
            <Typography appearance="subtitle-100-02">{t('DMM.privacyMode.title')}</Typography>
            <IconButton size="small" iconSource={NavClose.Outline} accessibility={{ accessibilityLabel: labels.close }} onPress={close} />
          </Box>
          <ComposableTypography
            text={t('DMM.privacyMode.subtitle')}
            baseProps={{ appearance: 'body-100-01' }}
            tags={{ b: { appearance: 'body-100-03' } }}
          />
          <Box styles={{ justifyContent: 'flex-end' }}>
            <Button size="small" variant="light" onPress={close}>
              {t('DMM.privacyMode.button')}
            </Button>
          </Box>
        </Card.Base>
      </Box>
    </Portal>
  );
};
