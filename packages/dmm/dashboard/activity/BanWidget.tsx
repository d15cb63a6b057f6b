/*
 * Draws the card that invites the customer to add accounts, from the moment it is asked for until
 * it is closed. A hook holds the request's state, and the card follows it: a skeleton while there
 * is neither invitation nor failure, an error with a retry after a failure, otherwise the
 * invitation itself. Its redirect value chooses where the button leads. Closing takes the card out
 * of the store and then tells the service.
 */
import { Box, useHandler } from '@component-factory/base';
import { Button, ComposableTypography, ComposedElement, Lottie, useActionLabels } from '@component-factory/components';
import { NavClose, Plus } from '@component-factory/icons/aurelle';
import { Close } from '@component-factory/icons/solenne';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { createLook } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch } from 'react-redux';
import { Animations } from '#components/animations/Animations.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import type { BanWidgetInfo } from '#service/index.ts';
import { DMMActions } from '#state/actions.ts';
import { DashboardCardWidget } from '#widgets/frame/DashboardCardWidget.tsx';
import { Error } from '#widgets/frame/Error.tsx';
import { useWidgetWidth } from '#widgets/frame/useWidgetWidth.ts';
import { WidgetSizes } from '#widgets/frame/WidgetSizes.ts';

/** The invitation that leads to the flow's own settings; any other leads to the host's page for accounts at other banks. */
const TO_SETTINGS = 'AddAccountsToContext';

/** Smaller where the card is narrow. */
const useLogosSize = () => {
  // The logos keep their 154 to 56 shape: a widget 200 wide gives 154 by 56, one 150 wide gives
  // 134 by about 48.7.
  const width = Math.min(154, useWidgetWidth() - 16);
  return { width, height: (width * 56) / 154 };
};

/**
 * Neither value set means that the answer is still awaited; the card reads its skeleton from that,
 * so there is no separate loading flag.
 */
const useInvitation = () => {
  const dispatch = useDispatch();
  const [invitation, setInvitation] = useState<BanWidgetInfo>();
  const [hasFailed, setHasFailed] = useState(false);
  const load = useHandler(() => {
    // Clearing the failure first swaps the error for the skeleton while the retry runs.
    setHasFailed(false);
    // The second argument catches the rejection here, so a failed request ends in the error card
    // and not in an unhandled promise.
    void DMMService.getBanWidget().then(setInvitation, () => setHasFailed(true));
  });
  // Asks once when the card mounts, and again only if the handler's identity changes.
  useEffect(load, [load]);

  const close = () => {
    // Read before the state is cleared, as the service needs the id at the end. Without an
    // invitation there is nothing to close and the press does nothing.
    const banWidgetId = invitation?.widgetId;
    if (!banWidgetId) return;
    setInvitation(undefined);
    // The store drops the card without waiting for the service. If the service then fails, the
    // error is swallowed and the card stays away in this state.
    dispatch(DMMActions.widgets.removeWidget(WidgetType.BanWidget));
    DMMService.closeBanWidget({ banWidgetId }).catch(noop);
  };
  return { invitation, hasFailed, load, close };
};

/**
 * The qx look has no button icon, so the button there is drawn without one.
 */
const useLook = createLook({
  tvq: {
    closeIcon: NavClose.Outline,
    buttonIcon: Plus.Outline,
    getAnimation: Animations.getLogoBanksGreyBGTvq,
    titleAppearance: 'body-75-01',
    boldAppearance: 'body-75-04',
  },
  qx: {
    closeIcon: Close.Outline,
    getAnimation: Animations.getLogoBanksWhiteBgQx,
    titleAppearance: 'microcopy-75-06',
    boldAppearance: 'microcopy-75-06',
  },
} as const);

/** Invites the customer to add accounts at other banks. */
export const BanWidget = () => {
  const { closeIcon, buttonIcon, getAnimation, titleAppearance, boldAppearance } = useLook();
  const { t } = useTranslation();
  const labels = useActionLabels();
  const logosSize = useLogosSize();
  const { navigate, canOpen } = useDmmNavigation();
  const { invitation, hasFailed, load, close } = useInvitation();
  // False until the invitation has come, and for any redirect other than the one named above.
  const leadsToSettings = invitation?.redirect === TO_SETTINGS;
  const accept = () => {
    if (leadsToSettings) navigate(DMMPaths.DMM_SETTINGS_ACCOUNTS);
    else NativeBridgeNavigation.goToAccountAggregation({ context: 'dmm' }).catch(noop);
  };
  if (hasFailed) {
    return (
      <DashboardCardWidget height={WidgetSizes.M}>
        <Box styles={{ height: '100%', alignItems: 'center' }}>
          <Error onPress={load} />
        </Box>
      </DashboardCardWidget>
    );
  }
  // The button is left out when it would lead to a settings page that the flow can't open; the
  // host's page isn't subject to that check. Title and close button don't depend on it.
  return (
    <DashboardCardWidget height={WidgetSizes.M} isLoading={!invitation} sideMargin="s0">
      <Box
        styles={{ flexDirection: 'column', alignItems: 'center', justifyContent: 'space-between', height: '100%' }}
        sx={{ pv: 's6', ph: 's4' }}
      >
        <Box styles={{ position: 'absolute', top: 8, right: 8, zIndex: 1 }}>
          <ComposedElement
            size="xxxSmall"
            icon={{ source: closeIcon }}
            fill="color_01.400"
            accessibility={{ accessibilityLabel: labels.close }}
            onPress={close}
          />
        </Box>
        <Box sx={{ mt: 's6' }}>
          <Lottie animationData={getAnimation()} {...logosSize} native={{ resizeMode: 'cover' }} />
        </Box>
        <ComposableTypography
          text={invitation?.title ?? ''}
          textAlign="center"
          baseProps={{ appearance: titleAppearance, colorToken: 'primary-light' }}
          tags={{ b: { appearance: boldAppearance, colorToken: 'primary-light' } }}
        />
        {(!leadsToSettings || canOpen(DMMPaths.DMM_SETTINGS_ACCOUNTS)) && (
          <Button appearance="primary" size="small" variant="light" leftIcon={buttonIcon && { source: buttonIcon }} onPress={accept}>
            {t('DMM.dashboard.generalView.activity.widgets.banWidget.button')}
          </Button>
        )}
      </Box>
    </DashboardCardWidget>
  );
};
