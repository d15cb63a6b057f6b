import { type AnimationSource, Box, type IconForm, type TypographyAppearance, useHandler } from '@component-factory/base';
import { Button, ComposableTypography, ComposedElement, Lottie, useActionLabels } from '@component-factory/components';
import { NavClose, Plus } from '@component-factory/icons/aurelle';
import { Close } from '@component-factory/icons/solenne';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { withMultiApp } from '@vantor/core/screen-kit';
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
import { WIDGET_WIDTH, WidgetSizes } from '#widgets/frame/WidgetSizes.ts';

interface Look {
  closeIcon: IconForm;
  buttonIcon?: IconForm;
  getAnimation: () => AnimationSource;
  titleAppearance: TypographyAppearance;
  boldAppearance: TypographyAppearance;
}

/** The invitation that leads to the flow's own settings; any other leads to the host's page for accounts at other banks. */
const TO_SETTINGS = 'AddAccountsToContext';

/** Smaller where the card is narrow. */
const LOGOS_WIDTH = Math.min(154, WIDGET_WIDTH - 16);
const LOGOS = { width: LOGOS_WIDTH, height: (LOGOS_WIDTH * 56) / 154 };

const useInvitation = () => {
  const dispatch = useDispatch();
  const [invitation, setInvitation] = useState<BanWidgetInfo>();
  const [hasFailed, setHasFailed] = useState(false);
  const load = useHandler(() => {
    setHasFailed(false);
    void DMMService.getBanWidget().then(setInvitation, () => setHasFailed(true));
  });
  useEffect(load, [load]);

  const close = () => {
    const banWidgetId = invitation?.widgetId;
    if (!banWidgetId) return;
    setInvitation(undefined);
    dispatch(DMMActions.widgets.removeWidget(WidgetType.BanWidget));
    DMMService.closeBanWidget({ banWidgetId }).catch(noop);
  };
  return { invitation, hasFailed, load, close };
};

const BanWidgetCore = ({ closeIcon, buttonIcon, getAnimation, titleAppearance, boldAppearance }: Look) => {
  const { t } = useTranslation();
  const labels = useActionLabels();
  const { navigate, canOpen } = useDmmNavigation();
  const { invitation, hasFailed, load, close } = useInvitation();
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
          <Lottie animationData={getAnimation()} {...LOGOS} native={{ resizeMode: 'cover' }} />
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

const BanWidgetTvq = () => (
  <BanWidgetCore
    closeIcon={NavClose.Outline}
    buttonIcon={Plus.Outline}
    getAnimation={Animations.getLogoBanksGreyBGTvq}
    titleAppearance="body-75-01"
    boldAppearance="body-75-04"
  />
);
const BanWidgetQx = () => (
  <BanWidgetCore
    closeIcon={Close.Outline}
    getAnimation={Animations.getLogoBanksWhiteBgQx}
    titleAppearance="microcopy-75-06"
    boldAppearance="microcopy-75-06"
  />
);

/** Invites the customer to add accounts at other banks. */
export const BanWidget = withMultiApp({ tvq: BanWidgetTvq, qx: BanWidgetQx });
