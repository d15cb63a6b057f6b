import { Box, useScreenDimensions } from '@component-factory/base';
import { BaseModal, Button, ComposableTypography, Overlay, RoundButton, Typography, useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import { useIsFocused } from '@react-navigation/native';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';
import { NARROW_SCREEN } from '#constants/limits.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { selectOffCycleTransactions } from '#state/transactions/selectors.ts';
import { OffCycleTransactionRow } from './OffCycleTransactionRow.tsx';
import { useCycle } from './useCycle.ts';
import { useMarkViewed } from './useMarkViewed.ts';

interface CardProps {
  onClose: () => void;
  onSeeTransactions: () => void;
}

const events = DmmFirebaseActionEventsCreators.offCycleTransactions;

const LAYER = 2;
const SCALE = { from: 0.9, to: 1.1 };
const CARD_WIDTH = 325;
/** Between the card, at its full size, and the sides of the screen. */
const LEAST_MARGIN = 16;
const MOST_ROWS = 3;
const MODAL_CLOSE_ASSET_SIZE = 24;

const selectUserName = ({ appState }: DmmRootState) => appState.user.userInfo.name;

const Header = ({ onClose }: Pick<CardProps, 'onClose'>) => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  const { close } = useActionLabels();
  const user = useSelector(selectUserName);
  const size = { width: MODAL_CLOSE_ASSET_SIZE, height: MODAL_CLOSE_ASSET_SIZE };
  return (
    <>
      <Typography appearance="body-100-04" sx={{ pr: 's8' }}>
        {t('DMM.offCycleTransactions.modal.user', { user })}
      </Typography>
      <Box styles={{ position: 'absolute', zIndex: 1, top: spacing.s1, right: spacing.s1 }}>
        <RoundButton
          size="large"
          appearance="tertiary-100"
          icon={{ source: NavClose.Outline, svgProps: { ...size, fill: 'color_01.500' } }}
          accessibility={{ accessibilityLabel: close }}
          onPress={onClose}
        />
      </Box>
    </>
  );
};

const Texts = () => {
  const { t } = useTranslation();
  const appearances = useGetMappingTypography();
  const { month } = useCycle(useSelector(getCurrentCycleId));
  const description = { appearance: appearances['body-75-03'] };
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ mt: 's6', mb: 's7', gap: 's4' }}>
      <Typography appearance={appearances['subtitle-200-04']}>{t('DMM.offCycleTransactions.modal.title', { month })}</Typography>
      <ComposableTypography
        text={t('DMM.offCycleTransactions.modal.description')}
        baseProps={description}
        tags={{ b: { ...description, fontWeight: 'strong' } }}
      />
    </Box>
  );
};

const Card = ({ onClose, onSeeTransactions }: CardProps) => {
  const { t } = useTranslation();
  const screen = useScreenDimensions();
  const store = useStore<DmmRootState>();
  // They stay on the card while it fades.
  const [transactions] = useState(() => selectOffCycleTransactions(store.getState()));
  const fit = (length: number) => (length - 2 * LEAST_MARGIN) / SCALE.to;
  const size = { width: Math.min(CARD_WIDTH, fit(screen.width)), maxHeight: fit(screen.height) };
  const padding = screen.width < NARROW_SCREEN ? 's5' : 's7';
  return (
    <Box styles={{ ...size, flexDirection: 'column', overflow: 'hidden' }} sx={{ bg: 'color_01.50', br: 'xSmall' }}>
      <Box scroll={{ native: { bounce: false } }} styles={{ flexGrow: 0 }}>
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: padding, pt: 's7', pb: transactions.length < MOST_ROWS ? 's10' : 's0' }}>
          <Header onClose={onClose} />
          <Texts />
          {transactions.slice(0, MOST_ROWS).map((transaction, index) => (
            <OffCycleTransactionRow key={transaction.id} transaction={transaction} isFaded={index === MOST_ROWS - 1} />
          ))}
        </Box>
      </Box>
      <Box styles={{ justifyContent: 'center' }} sx={{ ph: padding, mb: 's7' }}>
        <Button size="medium" onPress={onSeeTransactions}>
          {t('DMM.offCycleTransactions.modal.button')}
        </Button>
      </Box>
    </Box>
  );
};

/** Asks the customer, once for each dashboard, where the last cycle's last transactions belong. */
export const OffCycleTransactionsModal = () => {
  const { t } = useTranslation();
  const { navigate, canOpen } = useDmmNavigation();
  const isInFront = useIsFocused();
  const markViewed = useMarkViewed();
  const currentCycleId = useSelector(getCurrentCycleId);
  const { month } = useCycle(currentCycleId);
  const hasTransactions = useSelector((state: DmmRootState) => selectOffCycleTransactions(state).length > 0);
  const [isAnswered, setIsAnswered] = useState(false);
  const isVisible = hasTransactions && !isAnswered && isInFront && canOpen(DMMPaths.DMM_TRANSACTIONS_OFF_CYCLE);

  const close = () => {
    setIsAnswered(true);
    events.modalClose();
    markViewed();
  };
  const seeTransactions = () => {
    events.modalSelect();
    setIsAnswered(true);
    navigate(DMMPaths.DMM_TRANSACTIONS_OFF_CYCLE, { currentCycleId });
  };
  return (
    <BaseModal
      visible={isVisible}
      zIndex={LAYER}
      scale={SCALE}
      portalProps={{ onCloseRequest: close, dialog: { label: t('DMM.offCycleTransactions.modal.title', { month }) } }}
      externalBackdrop={<Overlay blur zIndex={LAYER - 1} />}
    >
      <Card onClose={close} onSeeTransactions={seeTransactions} />
    </BaseModal>
  );
};
